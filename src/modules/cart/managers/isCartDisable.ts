/*
 * Tells from the menu configuration whether the cart is disabled.
 */
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';

export const isCartDisable = (): boolean => AppMenuConfigManager.get('product.cart').disable;
