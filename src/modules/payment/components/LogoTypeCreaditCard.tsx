/*
 * Shows a row of card signs, each in its lit or its dimmed picture, depending on whether its key
 * equals `cardActive`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CardTypeLayout } from '../models/CardTypeLayout';
import type { ChannelImage } from '../models/ChannelImage';
import { ImagesAll } from './ImagesAll';

/**
 * Memoised because the active card changes during typing: a sign whose picture object stays the
 * same is not drawn again.
 */
const Icon = memo(function Icon({ icon }: { icon: ChannelImage }) {
  return (
    <View style={styles.icon}>
      <ImagesAll icon={icon} width={44} height={32} />
    </View>
  );
});

/**
 * With no `cardActive`, or one that matches no key, the whole row is dimmed.
 */
type Props = { cards: readonly CardTypeLayout[]; cardActive?: string };

/** The signs of the cards that are taken; the one being typed lights up. */
export const LogoTypeCreaditCard = memo(function LogoTypeCreaditCard({ cards, cardActive }: Props) {
  return (
    <View style={styles.row}>
      {cards.map(({ key, icon, icon_in_active }) => (
        <Icon key={key} icon={key === cardActive ? icon : icon_in_active} />
      ))}
    </View>
  );
});

/**
 * The fixed frame keeps a sign's place even when its picture is missing and `ImagesAll` draws
 * nothing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, height: 32 },
  icon: { width: 44, height: 32, alignItems: 'center', justifyContent: 'center' },
});
