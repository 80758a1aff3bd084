/** The label keys of alerts, toasts and short texts. */
export const cartLocaleSimple = {
  alert: {
    delete: {
      title: 'cart.alert.delete.item.title',
      subTitle: 'cart.alert.delete.item.subtitle',
      button: {
        dismiss: 'cart.alert.delete.item.button.dismiss.text',
        accept: 'cart.alert.delete.item.button.accept.text',
      },
      success: 'cart.alert.delete.item.success',
      failed: 'cart.alert.delete.item.failed',
    },
    checkout: {
      success: 'cart.alert.checkout.success',
      failed: 'cart.alert.checkout.failed',
    },
    preComfirm: {
      success: 'cart.alert.pre.comfirm.success',
      failed: 'cart.alert.pre.comfirm.failed',
    },
  },
  text: {
    bookNow: 'cart.button.book.now.text',
    delete: 'cart.delete.text',
    totalAmount: 'common.total.amount',
    selectAll: 'cart.select.all.text',
    item: 'cart.item.count',
    myDetails: 'cart.booking.mydetails.title',
    contineue: 'cart.button.continue.text',
    detail: 'cart.detail.text',
    optional: 'cart.optional.text',
    save: 'cart.button.save.text',
    cancel: 'cart.button.cancel.text',
    visitor: 'cart.visitor.text',
    specialOfferTitle: 'cart.special.offer.title',
    discountFromWND: 'cart.discount.from.wendora.text',
    taxAndFee: 'cart.tax.and.fee.title',
    useKudora: 'common.use.kudora.text',
    useCoupon: 'coupon.code.use.text.placeholder',
    detailSummary: 'cart.detail.summary.title',
    addOnsTitle: 'cart.add.on.title',
    paymentDetailTitle: 'cart.payment.detail.title',
  },
} as const;
