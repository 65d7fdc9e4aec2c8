import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { BannerView } from '@/ui/shared/cards/BannerView';

const banner = Object.assign(new BannerView.Model(), {
  isDisabled: true,
  text: '-',
  backgroundColor: ApplicationStyle.colors.primaryDark,
});

/** Shows what a view told its owner. */
export function LastEvent() {
  return <BannerView model={banner} style={{ alignSelf: 'center' }} />;
}

export function tell(event: string): void {
  banner.text = event;
  banner.viewInterface?.reload();
}
