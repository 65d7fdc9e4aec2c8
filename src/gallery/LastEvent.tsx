import { useEffect, useState } from 'react';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { BannerView } from '@/ui/shared/cards/BannerView';

let show: ((event: string) => void) | undefined;

/** Shows what a view told its owner. */
export function LastEvent() {
  const [event, setEvent] = useState('-');
  useEffect(() => {
    show = setEvent;
  }, []);
  return (
    <BannerView
      text={event}
      backgroundColor={ApplicationStyle.colors.primaryDark}
      style={{ alignSelf: 'center' }}
    />
  );
}

export function tell(event: string): void {
  show?.(event);
}
