import { CodeGenerator, type ConfigPlugin, withPodfile } from 'expo/config-plugins';

/**
 * Google's sign-in and Firebase share these. Should Expo link the sign-in's package into the app
 * itself, as its version 57 did, the app has to name them. To be removed once an iPhone build has
 * succeeded without.
 */
const SHARED = `
    {
      'https://github.com/google/promises.git' => ['2.4.0', 'FBLPromises'],
      'https://github.com/google/GoogleUtilities.git' => ['8.1.0', 'GULUserDefaults'],
    }.each do |address, (version, library)|
      installer.aggregate_targets.flat_map(&:user_targets).each do |target|
        next if target.package_product_dependencies.any? { |known| known.product_name == library }
        package = target.project.new(Xcodeproj::Project::Object::XCRemoteSwiftPackageReference)
        package.repositoryURL = address
        package.requirement = { 'kind' => 'upToNextMajorVersion', 'minimumVersion' => version }
        target.project.root_object.package_references << package
        product = target.project.new(Xcodeproj::Project::Object::XCSwiftPackageProductDependency)
        product.package = package
        product.product_name = library
        target.package_product_dependencies << product
        link = target.project.new(Xcodeproj::Project::Object::PBXBuildFile)
        link.product_ref = product
        target.frameworks_build_phase.files << link
        target.project.save
      end
    end`;

export const withSharedLibraries: ConfigPlugin = (config) =>
  withPodfile(config, (project) => {
    const file = project.modResults;
    file.contents = CodeGenerator.mergeContents({
      tag: 'shared-libraries',
      src: file.contents,
      newSrc: SHARED.slice(1),
      anchor: /post_install do \|installer\|/,
      offset: 1,
      comment: '#',
    }).contents;
    return project;
  });
