package org.example.kotonami.phone

import android.app.Activity
import android.content.Context
import android.content.Intent
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/**
 * The tap on a notification brings back an app that Android has ended in the background as it was once started, and
 * only then names the notification: before anybody listens. Kept here, it is found by whoever asks what opened the app.
 */
class LatestIntentPackage : Package {
  override fun createReactActivityLifecycleListeners(activityContext: Context): List<ReactActivityLifecycleListener> {
    return listOf(LatestIntentListener(activityContext as Activity))
  }
}

private class LatestIntentListener(private val activity: Activity) : ReactActivityLifecycleListener {
  override fun onNewIntent(intent: Intent): Boolean {
    activity.intent = intent
    return false
  }
}
