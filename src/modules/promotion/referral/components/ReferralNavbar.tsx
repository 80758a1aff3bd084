/*
 * Draws the back button and title in a row whose colours follow one flag from the caller. The bar
 * holds no scroll state itself, so background, icon and title change in the same render.
 */
import { Row } from '@/common/components/Base/layout/Row';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Navbar } from '@/common/components/UI/landing/Navbar';

type Props = {
  onBackward: () => void;
  title: string;
  /** The bar lies over white content, not over the header. */
  isOnWhite: boolean;
};

/** The back button and the title that stay over the referral screen. */
export function ReferralNavbar({ onBackward, title, isOnWhite }: Props) {
  const styles = useStyles();
  // Over the header the icon colour is passed as undefined, which leaves the choice to Navbar.
  const { icon } = useTheme().color;
  return (
    <Row style={[styles.bar, isOnWhite && styles.white]}>
      <Navbar onBackward={onBackward} backwardIconColor={isOnWhite ? icon.fillPrimary : undefined} />
      <TextStyled
        role="heading"
        aria-level={1}
        weight="bold"
        size="small"
        color={isOnWhite ? 'textPrimary' : 'textWhite'}
        style={styles.title}
      >
        {title}
      </TextStyled>
    </Row>
  );
}

/**
 * With box-none the bar's empty area lets touches through to the content beneath, while the back
 * button still takes its own. Without it the bar would block that strip of the screen.
 */
const useStyles = themedStyles(({ background }) => ({
  bar: { alignItems: 'flex-end', paddingBottom: 8, pointerEvents: 'box-none' },
  white: { backgroundColor: background.white },
  title: { lineHeight: 40, marginVertical: 0 },
}));
