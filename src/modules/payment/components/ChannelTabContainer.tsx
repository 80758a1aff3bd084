import { observer } from 'mobx-react-lite';
import {
  type ComponentProps,
  type ComponentRef,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Animated, Keyboard, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Pager } from '@/common/components/Base/tabs/Pager';
import { CM } from '@/common/components/Base/theme/CM';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import type { ChannelPage } from '../channels/ChannelPage';
import type { ScrollToView } from '../hooks/useScrollToView';
import type { PaymentChannel } from '../models/PaymentChannel';
import { PAYMENTSUPPORT } from '../models/PaymentChannelSupportResponse';
import { Tabbar } from './Tabbar';

/** The bar of the other ways to pay, with the room above the pages. */
const BAR = 150;
const ROOM = 16;

/** The pages lie out of the flow, so their frame follows the height of the one in view. */
function useRenderScene(pages: readonly ChannelPage[]) {
  const { PaymentUIStore } = useStores();
  const { indexMethodPayment: index, paymentChannels } = PaymentUIStore;
  const routes = paymentChannels.channels;
  const [heights, setHeights] = useState<Readonly<Record<string, number>>>({});

  const renderScene = (name: ChannelPage['name']) => {
    const page = pages.find((each) => each.name === name);
    if (!page) return null;
    const { component: Page, props } = page;
    const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
      const { width, height } = nativeEvent.layout;
      if (!width) return; // a browser gives no size to what another screen covers
      setHeights((known) => (known[name] === height ? known : { ...known, [name]: height }));
    };
    return <Page index={index} routes={routes} style={styles.page} onLayout={onLayout} {...props} />;
  };
  const shown = routes[index]?.key ?? 'DEFAULT';
  const styleHeight = (heights[shown] ?? 0) + ROOM + (routes.length > 1 ? BAR : 0);
  return { renderScene, styleHeight, index, routes };
}

type Props = {
  pages: readonly ChannelPage[];
  onShow?: ScrollToView;
};

/** The ways to pay: an overview until one is chosen, then their pages side by side. */
export const ChannelTabContainer = observer(function ChannelTabContainer({ pages, onShow }: Props) {
  const { PaymentUIStore } = useStores();
  const { renderScene, styleHeight, index, routes } = useRenderScene(pages);
  const [width, setWidth] = useState(() => CM.screenWidth());
  const [offset] = useState(() => new Animated.Value(0));
  const position = useMemo(() => Animated.divide(offset, width), [offset, width]);
  const isChosen = index >= 0;
  useEffect(
    () => () => {
      PaymentUIStore.ChildrenFixBottomView = undefined;
    },
    [PaymentUIStore],
  );
  const turn = (next: number) => {
    Keyboard.dismiss();
    PaymentUIStore.setIndexMethodPayment(next);
  };
  return (
    <View style={[styles.frame, { width: CM.screenWidth(), height: styleHeight }]}>
      {/* The same bar before and after the choice: the pressed button keeps the focus. */}
      {routes.length > 1 && (
        <Tabbar
          type={isChosen ? 'tab' : 'idle'}
          navigationState={{ routes, index }}
          position={isChosen ? position : undefined}
          jumpTo={(key) => turn(routes.findIndex((route) => route.key === key))}
        />
      )}
      {isChosen ? (
        <ChannelPages
          index={index}
          routes={routes}
          renderScene={renderScene}
          onShow={onShow}
          offset={offset}
          width={width}
          onWidth={setWidth}
          onTurn={turn}
        />
      ) : (
        <View style={styles.pages}>{renderScene('DEFAULT')}</View>
      )}
    </View>
  );
});

/** The pages have come to rest by then (ms). */
const REST = 300;

/** Brings a code to pay with into view; the card form does so with its first field. Gives the mark at the pages' top. */
function useInView(chosen: PaymentChannel['key'] | undefined, onShow: Props['onShow']) {
  const mark = useRef<ComponentRef<typeof View>>(null);
  const scrollTo = useEffectEvent((view: ComponentRef<typeof View>) => onShow?.(view));
  useEffect(() => {
    if (!chosen || chosen === PAYMENTSUPPORT.CreaditCard) return;
    const timer = setTimeout(() => mark.current && scrollTo(mark.current), REST);
    return () => clearTimeout(timer);
  }, [chosen]);
  return mark;
}

type PagesProps = Pick<ReturnType<typeof useRenderScene>, 'renderScene' | 'index' | 'routes'> &
  Pick<ComponentProps<typeof Pager>, 'offset' | 'width' | 'onWidth' | 'onTurn'> &
  Pick<Props, 'onShow'>;

function ChannelPages({ renderScene, index, routes, onShow, ...pager }: PagesProps) {
  const { offset, width } = pager;
  const top = useInView(routes.length > 1 ? routes[index]?.key : undefined, onShow);
  // They open at the chosen one, and tell only where they move.
  const [start] = useState(index * width);
  useLayoutEffect(() => offset.setValue(start), [offset, start]);
  return (
    <>
      <View ref={top} />
      <Pager
        {...pager}
        pages={routes.map(({ key }) => ({ key, content: renderScene(key) }))}
        index={index}
        swipeEnabled={routes.length > 1}
      />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: -MAIN_PADDINGHORIZONTAL, paddingTop: ROOM },
  pages: { flex: 1 },
  page: { position: 'absolute', top: 0, left: 0, width: '100%' },
});
