import ExpoModulesCore

/// Keeps files that can be fetched again out of the learner's iCloud backup.
public final class BackupModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Backup")

    /// A folder is left out with all that it holds, now and later.
    AsyncFunction("leaveOut") { (path: String) in
      var place = URL(fileURLWithPath: path)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try place.setResourceValues(values)
    }
  }
}
