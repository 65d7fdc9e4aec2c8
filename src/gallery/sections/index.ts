import type { ComponentType } from 'react';
import { ButtonsSection } from './ButtonsSection';
import { CardsSection } from './CardsSection';
import { DetailsSection } from './DetailsSection';
import { DeviceSection } from './DeviceSection';
import { FieldsSection } from './FieldsSection';
import { FormsSection } from './FormsSection';
import { ListSection } from './ListSection';
import { LongListSection } from './LongListSection';
import { MapsSection } from './MapsSection';
import { ModalsSection } from './ModalsSection';
import { NavigationSection } from './NavigationSection';
import { PagesSection } from './PagesSection';
import { PhotosSection } from './PhotosSection';
import { PicturesSection } from './PicturesSection';
import { ProfilesSection } from './ProfilesSection';
import { RemarksSection } from './RemarksSection';
import { RowsSection } from './RowsSection';
import { ShortThreadSection } from './ShortThreadSection';
import { SlidingBarSection } from './SlidingBarSection';
import { StylesSection } from './StylesSection';
import { ThreadSection } from './ThreadSection';

/** The gallery's pages, by their name in the address. */
export const sections: Record<string, ComponentType> = {
  styles: StylesSection,
  pictures: PicturesSection,
  buttons: ButtonsSection,
  fields: FieldsSection,
  forms: FormsSection,
  navigation: NavigationSection,
  'sliding-bar': SlidingBarSection,
  modals: ModalsSection,
  list: ListSection,
  'long-list': LongListSection,
  thread: ThreadSection,
  'short-thread': ShortThreadSection,
  cards: CardsSection,
  rows: RowsSection,
  remarks: RemarksSection,
  details: DetailsSection,
  photos: PhotosSection,
  maps: MapsSection,
  profiles: ProfilesSection,
  pages: PagesSection,
  device: DeviceSection,
};
