package com.tallimo.receiptprinter

import android.annotation.SuppressLint
import android.bluetooth.BluetoothAdapter
import android.bluetooth.BluetoothClass
import android.bluetooth.BluetoothDevice
import android.bluetooth.BluetoothManager
import android.bluetooth.BluetoothSocket
import android.content.Intent
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.IOException
import java.util.UUID
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.delay
import kotlinx.coroutines.withContext

/** The Bluetooth service under which receipt printers take their data. */
private val SERIAL_PORT = UUID.fromString("00001101-0000-1000-8000-00805F9B34FB")

private const val SWITCH_ON_REQUEST = 4107

/** What slow printers take in. */
private const val BYTES_PER_MILLISECOND = 8

private val neverPrint = setOf(
  BluetoothClass.Device.Major.AUDIO_VIDEO,
  BluetoothClass.Device.Major.COMPUTER,
  BluetoothClass.Device.Major.PHONE,
  BluetoothClass.Device.Major.WEARABLE
)

/** Sends bytes to a paired receipt printer. Without the permission for Bluetooth its functions reject. */
@SuppressLint("MissingPermission")
class ReceiptPrinterModule : Module() {
  @Volatile
  private var socket: BluetoothSocket? = null
  private var switchingOn: Promise? = null

  override fun definition() = ModuleDefinition {
    Name("ReceiptPrinter")

    AsyncFunction("getPairedPrinters") {
      requireAdapter().bondedDevices.filter(::mayPrint).map { device ->
        mapOf("device_name" to device.name.orEmpty(), "inner_mac_address" to device.address)
      }
    }

    AsyncFunction("connect") Coroutine { address: String ->
      withContext(Dispatchers.IO) { connect(address) }
    }

    AsyncFunction("send") Coroutine { bytes: ByteArray ->
      withContext(Dispatchers.IO) { send(bytes) }
    }

    AsyncFunction("close") {
      close()
    }

    AsyncFunction("isBluetoothOn") {
      requireAdapter().isEnabled
    }

    AsyncFunction("requestBluetoothOn") { promise: Promise ->
      val activity = appContext.currentActivity ?: throw Exceptions.MissingActivity()
      activity.startActivityForResult(Intent(BluetoothAdapter.ACTION_REQUEST_ENABLE), SWITCH_ON_REQUEST)
      switchingOn?.resolve(null)
      switchingOn = promise
    }

    OnActivityResult { _, payload ->
      if (payload.requestCode == SWITCH_ON_REQUEST) {
        switchingOn?.resolve(null)
        switchingOn = null
      }
    }

    OnDestroy {
      close()
    }
  }

  private fun findAdapter(): BluetoothAdapter? {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    return context.getSystemService(BluetoothManager::class.java)?.adapter
  }

  private fun requireAdapter() = findAdapter() ?: throw PrinterException("This phone has no Bluetooth")

  /** Many printers don't say what they are, so only what surely is something else is left out. */
  private fun mayPrint(device: BluetoothDevice) = device.bluetoothClass?.majorDeviceClass !in neverPrint

  private fun connect(address: String) {
    close()
    val opening = requireAdapter().getRemoteDevice(address).createRfcommSocketToServiceRecord(SERIAL_PORT)
    // Already kept while it connects, so that closing ends the attempt.
    socket = opening
    try {
      opening.connect()
    } catch (error: IOException) {
      // A later attempt may have taken its place meanwhile.
      if (socket === opening) close()
      throw PrinterException("The printer can't be reached", error)
    }
  }

  private suspend fun send(bytes: ByteArray) {
    val stream = socket?.outputStream ?: throw PrinterException("No printer is connected")
    try {
      stream.write(bytes)
      stream.flush()
    } catch (error: IOException) {
      throw PrinterException("The printer has gone", error)
    }
    // The last bytes are still on their way, and would be lost if the connection closed now.
    delay(500L + bytes.size / BYTES_PER_MILLISECOND)
  }

  private fun close() {
    try {
      socket?.close()
    } catch (_: IOException) {
      // It was closed already.
    }
    socket = null
  }
}

private class PrinterException(message: String, cause: Throwable? = null) : CodedException(message, cause)
