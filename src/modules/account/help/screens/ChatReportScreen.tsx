/*
 * Shows the messages about the chosen report above a field for writing another. The store holds
 * the chosen report, the messages and the text being typed; the screen itself keeps only the state
 * of the refresh spinner. Sending calls store.sendMessage, which adds to the chat; the longer
 * content then makes the list scroll to its end. The report has to be chosen in the store before
 * this screen opens, because its title is read from there.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { Title } from '@/common/components/Base/Title';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import { ChatMessage } from '../components/ChatMessage';

/**
 * Milliseconds for which the refresh spinner stays visible.
 */
const REFRESH_TIME = 500;

/** The conversation about a report. */
export const ChatReportScreen = observer(function ChatReportScreen() {
  const { ReportUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  // Both insets go into the keyboard offset. With 47 at the top and 34 at the bottom it is
  // NAVBAR_HEIGHT + 13: the part of the window above this page, less the strip that may sink
  // behind the keyboard.
  const { top, bottom } = useInsets();
  // Gives access to the list's own scroll method; it is null until the list is mounted.
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [refreshing, setRefreshing] = useState(false);
  // Fills the chat when the screen opens, replacing the list held before. The call gives nothing
  // back, so there is no cleanup on leaving.
  useEffect(() => store.getChat(), [store]);

  // Runs when the content grows, as after a sent message, and when the list itself changes height,
  // as when the keyboard opens. Without the second call the keyboard would hide the newest
  // messages.
  const showNewest = () => scroller.current?.scrollToEnd();
  // Turns the spinner on and, after the set time, off again; the messages stay as they are.
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), REFRESH_TIME);
  };
  return (
    <AccountPage>
      {/* The field lies at the foot, where the keyboard opens. The room of the phone's lower bar may go beneath it. */}
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={top + NAVBAR_HEIGHT - bottom}
        style={styles.page}
      >
        <View style={styles.band}>
          <Title
            type="icon"
            icon={ImageManager.v2.icon24.Notice_24px}
            iconColor={icon.error}
            text={store.issueSelected.title}
          />
        </View>
        <ScrollView
          ref={scroller}
          onContentSizeChange={showNewest}
          onLayout={showNewest}
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
        >
          <View style={styles.messages}>
            {store.chat.map((message) => (
              <ChatMessage key={`chat${message.id}`} {...message} />
            ))}
          </View>
        </ScrollView>
        <FixBottomView wrapperStyle={styles.foot}>
          <View style={styles.field}>
            <TextInput
              editable
              multiline
              changeRealtime
              autoCapitalize="sentences"
              placeholder={t('report.problem.placeholder.something.else')}
              value={store.inputChat}
              onChangeText={(text) => {
                // The text lives in the store, where sendMessage reads and then empties it. An
                // empty text also disables the button.
                store.inputChat = text;
              }}
              textInputContainerStyle={styles.lines}
              textInputStyle={styles.linesText}
            />
          </View>
          <Button
            type="solid"
            size="large"
            text={t('report.problem.button.send')}
            disabled={!store.inputChat}
            onPress={store.sendMessage}
          />
        </FixBottomView>
      </KeyboardAvoidingView>
    </AccountPage>
  );
});

/**
 * The field takes the width that the button leaves, and a radius of half its height of 48 gives it
 * round ends.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  band: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: ColorManager.neutral5 },
  messages: { gap: 12, padding: 16 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1 },
  lines: { height: 48, borderRadius: 24 },
  linesText: { height: '100%', paddingVertical: 12 },
});
