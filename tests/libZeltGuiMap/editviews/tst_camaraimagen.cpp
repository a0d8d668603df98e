// The camera mode of picture fields. A plug-in in this program simulates the cameras.
#define QT_STATICPLUGIN
#include "dialogosprueba.h"
#include "editviews/image/vimageedit.h"
#include "shell/widgets/vimagewidget.h"
#include <QCameraControl>
#include <QCameraExposureControl>
#include <QCameraFlashControl>
#include <QCameraImageCaptureControl>
#include <QContextMenuEvent>
#include <QMediaServiceProviderPlugin>
#include <QMenu>
#include <QSignalSpy>
#include <QSlider>
#include <QTemporaryFile>

// Tests the camera mode of VImageEdit against a simulated device. A static plug-in gives Qt
// Multimedia the object servicio, and Qt asks it by interface name for the controls that hold the
// state of the camera, exposure and flash. The tests operate the field through its menu, slider
// and actions, then read these controls directly. They also emit the signals of the capture
// control themselves, to decide when a photo counts as saved or failed. servicio is one static
// object that isn't reset, so what one test sets is still there in the next.
struct Camara : QCameraControl
{
    QCamera::State state() const override { return eEstado; }
    void setState(QCamera::State e) override { eEstado = e; }
    QCamera::Status status() const override { return QCamera::ActiveStatus; }
    QCamera::CaptureModes captureMode() const override { return QCamera::CaptureStillImage; }
    void setCaptureMode(QCamera::CaptureModes) override {}
    bool isCaptureModeSupported(QCamera::CaptureModes) const override { return true; }
    bool canChangeProperty(PropertyChangeType, QCamera::Status) const override { return true; }
    QCamera::State eEstado = QCamera::UnloadedState;
};

struct Captura : QCameraImageCaptureControl
{
    bool isReadyForCapture() const override { return true; }
    QCameraImageCapture::DriveMode driveMode() const override { return QCameraImageCapture::SingleImageCapture; }
    void setDriveMode(QCameraImageCapture::DriveMode) override {}
    void cancelCapture() override {}
    // Delivers a 64 x 48 picture before it returns the photo's number. It doesn't emit imageSaved,
    // so the field stays between "captured" and "saved" until a test emits that signal or an
    // error.
    int capture(QString const &) override
    {
        emit imageCaptured(1, QImage(64, 48, QImage::Format_RGB32));
        return 1;
    }
};

struct Exposicion : QCameraExposureControl
{
    bool isParameterSupported(ExposureParameter) const override { return true; }
    // Offers the same two exposure modes whatever parameter is asked for.
    QVariantList supportedParameterRange(ExposureParameter, bool *) const override
    {
        return {QVariant::fromValue(QCameraExposure::ExposureAuto), QVariant::fromValue(QCameraExposure::ExposureNight)};
    }
    QVariant requestedValue(ExposureParameter e) const override { return valores.value(e); }
    QVariant actualValue(ExposureParameter e) const override { return valores.value(e); }
    // insert() returns an iterator to the stored value, so the result is false for an invalid
    // QVariant, though it was stored.
    bool setValue(ExposureParameter e, QVariant const &valor) override { return valores.insert(e, valor)->isValid(); }
    QMap<int, QVariant> valores {{ExposureCompensation, 0.8}};
};

struct Flash : QCameraFlashControl
{
    QCameraExposure::FlashModes flashMode() const override { return eModo; }
    void setFlashMode(QCameraExposure::FlashModes e) override { eModo = e; }
    // True when e shares a bit with Off or On; FlashAuto alone gives false.
    bool isFlashModeSupported(QCameraExposure::FlashModes e) const override { return e & (QCameraExposure::FlashOff | QCameraExposure::FlashOn); }
    bool isFlashReady() const override { return true; }
    QCameraExposure::FlashModes eModo = QCameraExposure::FlashOff;
};

static struct Servicio : QMediaService
{
    Servicio() : QMediaService(nullptr) {}
    void releaseControl(QMediaControl *) override {}
    // A name that isn't in the map gives a null pointer, which tells Qt that the service lacks
    // that control.
    QMediaControl *requestControl(char const *pszNombre) override
    {
        return QMap<QByteArray, QMediaControl *> {{QCameraControl_iid, &camara}, {QCameraImageCaptureControl_iid, &captura},
            {QCameraExposureControl_iid, &exposicion}, {QCameraFlashControl_iid, &flash}}.value(pszNombre);
    }
    Camara camara;
    Captura captura;
    Exposicion exposicion;
    Flash flash;
    // Written by UltimaEntrada() and reported by the plug-in's devices().
    QList<QByteArray> dispositivos;
} servicio;

// Every call to create() returns the same static service, so release() must not delete it. The
// description is the device name in capitals, which lets a test see that the menu shows the
// description and not the name.
class CamaraPrueba : public QMediaServiceProviderPlugin, public QMediaServiceSupportedDevicesInterface
{
    Q_OBJECT
    Q_INTERFACES(QMediaServiceSupportedDevicesInterface)
    Q_PLUGIN_METADATA(IID "org.qt-project.qt.mediaserviceproviderfactory/5.0" FILE "camaraprueba.json")
public:
    QMediaService *create(QString const &) override { return &servicio; }
    void release(QMediaService *) override {}
    QList<QByteArray> devices(QByteArray const &) const override { return servicio.dispositivos; }
    QString deviceDescription(QByteArray const &, QByteArray const &baNombre) override { return baNombre.toUpper(); }
};
Q_IMPORT_PLUGIN(CamaraPrueba)

class tst_CamaraImagen : public QObject
{
    Q_OBJECT

    // Returns the last entry of the field's menu when these cameras exist.
    static QAction *UltimaEntrada(VImageEdit &campo, QList<QByteArray> const &dispositivos)
    {
        servicio.dispositivos = dispositivos;
        QContextMenuEvent menu(QContextMenuEvent::Keyboard, {});
        // sendEvent() returns after the event was handled, so the actions read next belong to the
        // list set above.
        QCoreApplication::sendEvent(campo.GetImageWidget(), &menu);
        return campo.GetImageWidget()->actions().last();
    }

private slots:
    void initTestCase() { QCoreApplication::setLibraryPaths({}); }       // hides the machine's own cameras

    // Several cameras share a submenu, a single one gets a plain entry, and without cameras the
    // menu ends with the entry for editing.
    void elMenuOfreceLasQueHay()
    {
        VImageEdit campo(nullptr, true, Qt::AlignRight);
        QCOMPARE(UltimaEntrada(campo, {"frontal", "trasera"})->menu()->actions().last()->text(), QString("TRASERA"));
        QVERIFY(!UltimaEntrada(campo, {"frontal"})->menu());
        QCOMPARE(UltimaEntrada(campo, {})->text(), QString("Editar imagen"));
    }

    void haceUnaFoto()
    {
        VImageEdit campo(nullptr, true, Qt::AlignRight);
        const QSignalSpy cambios(&campo, &VImageEdit::imageChanged);
        campo.show();
        UltimaEntrada(campo, {"frontal"})->trigger();
        QCOMPARE(servicio.camara.eEstado, QCamera::ActiveState);
        // The slider counts in halves: -3 below becomes -1.5. The initial 0.8 is 1.6 halves and
        // shows as 1, so the fraction is dropped and not rounded.
        QCOMPARE(campo.findChild<QSlider *>()->value(), 1);
        campo.findChild<QSlider *>()->setValue(-3);
        QVERIFY(Accion(&campo, "Off")->isChecked());
        for (char const *pszAccion : {"Noche", "On", "Hacer foto"})
            Accion(&campo, pszAccion)->trigger();
        QCOMPARE(servicio.exposicion.valores.value(Exposicion::ExposureCompensation).toDouble(), -1.5);
        QCOMPARE(servicio.exposicion.valores.value(Exposicion::ExposureMode), QVariant::fromValue(QCameraExposure::ExposureNight));
        QCOMPARE(servicio.flash.eModo, QCameraExposure::FlashOn);
        QCOMPARE(campo.GetImage().size(), QSize(64, 48));
        // Capturing has already changed the image and sent the signal, but the camera stays on
        // until the photo is reported as saved.
        QVERIFY(cambios.size() == 1 && campo.isCameraActive());

        // A real file on disk, to show that the field deletes the saved photo once it has the
        // image.
        QTemporaryFile foto;
        QVERIFY(foto.open());
        emit servicio.captura.imageSaved(1, foto.fileName());
        QVERIFY(!QFile::exists(foto.fileName()) && !campo.isCameraActive() && campo.GetImageWidget()->isVisible());
        QVERIFY(servicio.camara.eEstado != QCamera::ActiveState);
    }

    void unFalloDejaLaImagen()
    {
        VImageEdit campo(nullptr, true, Qt::AlignRight);
        campo.startDefaultCamera();
        QString szAviso;
        // Has to be set up before the error is emitted, because the notice appears during the
        // emit.
        AlAvisar(szAviso);
        emit servicio.captura.error(1, QCameraImageCapture::OutOfSpaceError, "full");
        QCOMPARE(szAviso, QString("Foto no guardada"));
        QVERIFY(!campo.isCameraActive() && !campo.isModified());
    }
};

QTEST_MAIN(tst_CamaraImagen)
#include "tst_camaraimagen.moc"
