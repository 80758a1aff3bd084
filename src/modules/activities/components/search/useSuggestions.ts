/*
 * Every change of the trimmed keyword starts a new timer, after the effect's cleanup has stopped
 * the one before. Until a reply comes, the earlier suggestions stay in place.
 */
import { useEffect, useState } from 'react';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { ActivitiesQuery } from '../../api/ActivitiesQuery';
import { entriesOf } from '../../models/entriesOf';
import { ModelAutoComplete } from '../../models/ModelAutoComplete';

/** The suggestions for what is typed, asked for at each pause. Where there are none, the text itself is offered. */
export function useSuggestions(text: string): readonly ModelAutoComplete[] {
  const [suggestions, setSuggestions] = useState<readonly ModelAutoComplete[]>([]);
  const keyword = text.trim();
  useEffect(() => {
    // An emptied field clears the list at once, without the pause.
    if (!keyword) return setSuggestions([]);
    let isNewest = true;
    const lookUp = async () => {
      const found = entriesOf((await ActivitiesQuery().getAutoComplete({ keyword })).data);
      // Stopping the timer cannot call back a request already sent, so a late reply for an older
      // keyword is dropped here.
      if (isNewest)
        setSuggestions((found.length ? found : [{ title: keyword }]).map((item) => new ModelAutoComplete(item)));
    };
    // With `||`, a configured 0 also becomes 500 ms.
    const timer = setTimeout(lookUp, ConfigurationManager.getNumber('deplay.search.input') || 500);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [keyword]);
  return suggestions;
}
