/**
 * The styles of the views that many screens share: `ComponentsStyle.instance.catchCell()` makes
 * the record of the view `CatchCell`, whose class is `ComponentsStyle.CatchCell`.
 */
export * as ComponentsStyle from './components';
