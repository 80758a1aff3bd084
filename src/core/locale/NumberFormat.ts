/** Numbers as people read them. */
class Numbers {
  /**
   * "1,290.50" for 1290.50, for its text and for a text already grouped. At most two decimals; none with
   * `useDecimalPoint` false. What is no number gives no text.
   */
  numberWithCommas(value: number | string, useDecimalPoint = true): string {
    const plain = String(value).replaceAll(',', '');
    if (Number.isNaN(Number(plain))) return '';
    // Sums leave traces such as 0.30000000000000004.
    const isLong = /\.\d{3}|e-/.test(plain);
    const [whole = '', decimals] = (isLong ? String(Number(Number(plain).toFixed(2))) : plain).split('.');
    const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
    return useDecimalPoint && decimals ? `${grouped}.${decimals}` : grouped;
  }

  leadingZero(value: number | string, width: number): string {
    return String(value).padStart(width, '0');
  }
}

export const NumberFormat = new Numbers();
