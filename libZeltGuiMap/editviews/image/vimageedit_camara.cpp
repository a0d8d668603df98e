// Taking the picture with a camera.
#include "vimageedit.h"
#include "shell/vcgestorrecursos.h"
#include "shell/widgets/vimagewidget.h"
#include <QActionGroup>
#include <QBoxLayout>
#include <QCameraImageCapture>
#include <QCameraInfo>
#include <QCameraViewfinder>
#include <QFile>
#include <QMenu>
#include <QMessageBox>
#include <QSlider>
#include <QToolBar>
#include <QToolButton>

// Searches for cameras only when the menu opens: that is slow, and cameras may be connected or removed at any time.
void VImageEdit::OfreceCamaras()
{
    using R = VCGestorRecursos;
    // Removes the entry of the last opening, so that entries don't pile up. Deleting an action
    // also takes it off its widget, and the QPointer becomes null, which keeps the next delete
    // harmless if no camera is found now.
    delete m_pEntradaCamaras;
    const QList<QCameraInfo> camaras = QCameraInfo::availableCameras();
    if (camaras.isEmpty())
        return;
    const QIcon icono = GetGestorRecursos()->GetIcono(camaras.size() == 1 ? R::tcm_camaraactivar : R::tg_buscar);
    auto *pEntrada = new QAction(icono, tr("Activar cámara"), this);
    // setReadOnly doesn't touch this entry. It needn't, because the entry is made anew for each
    // opening, and startCamera checks again.
    pEntrada->setEnabled(!m_bSoloLectura);
    m_pImageWidget->addAction(pEntrada);
    m_pEntradaCamaras = pEntrada;
    if (camaras.size() == 1) {
        // With one camera there is nothing to choose: the overload without parameters starts the
        // default one.
        connect(pEntrada, &QAction::triggered, this, QOverload<>::of(&VImageEdit::onStartCamera));
        return;
    }
    auto *pMenu = new QMenu(this);
    // The user sees the description, while the device name is kept as data and comes back in
    // onStartCamera(QAction *).
    for (QCameraInfo const &camara : camaras)
        pMenu->addAction(camara.description())->setData(camara.deviceName().toLatin1());
    pEntrada->setMenu(pMenu);
    // setMenu() doesn't make the action the owner of the menu. This connection deletes the menu
    // along with its entry; otherwise each opening would leave one behind.
    connect(pEntrada, &QObject::destroyed, pMenu, &QObject::deleteLater);
    connect(pMenu, &QMenu::triggered, this, QOverload<QAction *>::of(&VImageEdit::onStartCamera));
}

void VImageEdit::onStartCamera(QAction *pAction) { startCamera(pAction->data().toByteArray()); }

void VImageEdit::startCamera(QByteArray baDeviceName)
{
    // m_pCamara also tells whether the camera is on, so a second start is ignored.
    if (m_pCamara || !EsEditable())
        return;
    // An empty name means the default camera.
    m_pCamara = baDeviceName.isEmpty() ? new QCamera : new QCamera(baDeviceName);
    m_pVisor = new QCameraViewfinder(this);
    m_pVisor->setAspectRatioMode(Qt::KeepAspectRatio);
    // Needs m_pCamara, because the toolbar is built from what this camera supports.
    CreaBarraCamara();
    m_pLayout->addWidget(m_pBarraCamara);
    m_pLayout->addWidget(m_pVisor, 1);
    // The image widget is only hidden and keeps its place in the layout, so that onStopCamera can
    // simply show it again.
    m_pImageWidget->hide();
    m_pVisor->show();
    m_pCamara->setViewfinder(m_pVisor);

    using C = QCameraImageCapture;
    m_pCaptura = new C(m_pCamara, this);
    // Asks for the photo in memory; it arrives as the QImage of imageCaptured.
    m_pCaptura->setCaptureDestination(C::CaptureToBuffer);
    connect(m_pCaptura, &C::imageCaptured, this, &VImageEdit::onFotoCapturada);
    connect(m_pCaptura, &C::imageSaved, this, &VImageEdit::onFotoGuardada);
    connect(m_pCaptura, QOverload<int, C::Error, QString const &>::of(&C::error), this, &VImageEdit::onFotoError);
    m_pCamara->setParent(this);                           // last child: deleted after the other two, which use it
    m_pCamara->setCaptureMode(QCamera::CaptureStillImage);
    m_pCamara->start();
}

// deleteLater(): a button of the toolbar or a signal of m_pCaptura may have called this.
void VImageEdit::onStopCamera()
{
    if (!m_pCamara)
        return;
    m_pCamara->unlock();
    m_pCamara->stop();
    m_pVisor->hide();
    m_pBarraCamara->hide();
    // The members become null at once, although the objects live until control is back in the
    // event loop. A late signal or a second call thus finds the camera off. The capture object and
    // the viewfinder are queued before the camera because they use it.
    std::exchange(m_pCaptura, nullptr)->deleteLater();
    std::exchange(m_pVisor, nullptr)->deleteLater();
    std::exchange(m_pCamara, nullptr)->deleteLater();
    std::exchange(m_pBarraCamara, nullptr)->deleteLater();
    m_pImageWidget->show();
}

// --- Camera toolbar ------------------------------------------------------------------------------------------------------

using ModosDeCamara = std::initializer_list<std::pair<int, QString>>;

// Adds a button with a menu of those modes that the camera supports. If it supports none, adds no button.
template <typename Tiene>
static QActionGroup *AddModosDeCamara(QToolBar *pBarra, VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, ModosDeCamara modos,
                                      int nActual, Tiene tiene)
{
    // The toolbar owns the group, and the group owns its actions, so all of them go when the
    // camera is stopped.
    auto *pGrupo = new QActionGroup(pBarra);
    for (auto const &[nModo, szModo] : modos) {
        if (!tiene(nModo))
            continue;
        QAction *pModo = pGrupo->addAction(szModo);
        pModo->setData(nModo);
        pModo->setCheckable(true);
        // The group is exclusive, so choosing another mode later clears this mark.
        pModo->setChecked(nModo == nActual);
    }
    // The group is returned even when it is empty, so that the callers can connect to it without a
    // check.
    if (!pGrupo->actions().isEmpty()) {
        QAction *pMenu = pBarra->addAction(GetGestorRecursos()->GetIcono(eIcono), szTexto);
        // For a plain action QToolBar makes a QToolButton, which is why the cast holds.
        auto *pBoton = static_cast<QToolButton *>(pBarra->widgetForAction(pMenu));
        // The action itself does nothing, so a simple click has to open the menu.
        pBoton->setPopupMode(QToolButton::InstantPopup);
        pBoton->setMenu(new QMenu(pBoton));
        pBoton->menu()->addActions(pGrupo->actions());
    }
    return pGrupo;
}

void VImageEdit::CreaBarraCamara()
{
    using R = VCGestorRecursos;
    m_pBarraCamara = new QToolBar(this);
    m_pBarraCamara->setOrientation(Qt::Vertical);
    m_pBarraCamara->addAction(GetGestorRecursos()->GetIcono(R::tcm_camaracapturar), tr("Hacer foto"), this, &VImageEdit::onHacerfoto);
    // Without exposure control the toolbar has only the buttons for taking a photo and leaving.
    if (m_pCamara->exposure()->isAvailable()) {
        AddExposicion();
        AddFlash();
    }
    m_pBarraCamara->addAction(GetGestorRecursos()->GetIcono(R::tg_salir), tr("Salir del modo cámara"), this, &VImageEdit::onStopCamera);
}

void VImageEdit::AddExposicion()
{
    using E = QCameraExposure;
    E const *pExposicion = m_pCamara->exposure();
    // An initializer_list doesn't own its elements: they live as long as this variable.
    // AddModosDeCamara reads them before it returns and must not keep the list.
    const ModosDeCamara modos = {
        {E::ExposureAuto, tr("Auto")},              {E::ExposureManual, tr("Manual")},
        {E::ExposurePortrait, tr("Retrato")},       {E::ExposureNight, tr("Noche")},
        {E::ExposureBacklight, tr("Luz de fondo")}, {E::ExposureSpotlight, tr("Punto de mira")},
        {E::ExposureSports, tr("Deportes")},        {E::ExposureSnow, tr("Nieve")},
        {E::ExposureBeach, tr("Playa")},            {E::ExposureLargeAperture, tr("Grande")},
        {E::ExposureSmallAperture, tr("Pequeña")},  {E::ExposureModeVendor, tr("Modo del fabricante")},
    };
    // The lambda is called only inside AddModosDeCamara, so the captured pointer needn't outlive
    // this call.
    QActionGroup *pGrupo = AddModosDeCamara(m_pBarraCamara, VCGestorRecursos::mi_detencionpendiente, tr("Exposición"), modos,
        pExposicion->exposureMode(), [pExposicion](int nModo) { return pExposicion->isExposureModeSupported(E::ExposureMode(nModo)); });
    connect(pGrupo, &QActionGroup::triggered, this, &VImageEdit::onSelectExposure);

    auto *pCompensacion = new QSlider(Qt::Vertical);
    pCompensacion->setRange(-4, 4);                       // in half steps
    pCompensacion->setPageStep(2);
    pCompensacion->setToolTip(tr("Compensación de la exposición"));
    // The camera counts in whole steps and the slider in halves: 1.5 becomes 3, and
    // onSetExposureCompensation turns 3 back into 1.5. Finer values are cut, so 0.75 shows as 1,
    // and the range limits 3.0 to 4. The value is set before the connection, so that building the
    // toolbar doesn't write it back to the camera.
    pCompensacion->setValue(int(2 * pExposicion->exposureCompensation()));
    connect(pCompensacion, &QSlider::valueChanged, this, &VImageEdit::onSetExposureCompensation);
    // The slider sits in a widget of its own, whose layout centres it across the width of the
    // toolbar.
    auto *pCentrado = new QWidget;
    auto *pLayout = new QHBoxLayout(pCentrado);
    pLayout->setContentsMargins({});
    pLayout->addWidget(pCompensacion, 0, Qt::AlignHCenter);
    m_pBarraCamara->addWidget(pCentrado);
}

void VImageEdit::AddFlash()
{
    using E = QCameraExposure;
    E const *pExposicion = m_pCamara->exposure();
    const ModosDeCamara modos = {
        {E::FlashAuto, tr("Auto")},
        {E::FlashOff, tr("Off")},
        {E::FlashOn, tr("On")},
        {E::FlashRedEyeReduction, tr("Red Eye Reduction")},
        {E::FlashFill, tr("Fill")},
        {E::FlashTorch, tr("Torch")},
        {E::FlashVideoLight, tr("Video Light")},
        {E::FlashSlowSyncFrontCurtain, tr("Slow Sync Front Curtain")},
        {E::FlashSlowSyncRearCurtain, tr("Slow Sync Rear Curtain")},
        {E::FlashManual, tr("Manual")},
    };
    // flashMode() is a set of flags, compared here as one number. An entry is checked only if the
    // set is exactly that mode; a combination of two modes checks none.
    QActionGroup *pGrupo = AddModosDeCamara(m_pBarraCamara, VCGestorRecursos::tg_conexion, tr("Flash"), modos, int(pExposicion->flashMode()),
        [pExposicion](int nModo) { return pExposicion->isFlashModeSupported(E::FlashMode(nModo)); });
    connect(pGrupo, &QActionGroup::triggered, this, &VImageEdit::onSelectFlash);
}

void VImageEdit::onSelectExposure(QAction *pAction)
{
    // The toolbar outlives the camera pointer for a moment after onStopCamera, so its slots check
    // the pointer.
    if (m_pCamara)
        m_pCamara->exposure()->setExposureMode(QCameraExposure::ExposureMode(pAction->data().toInt()));
}

void VImageEdit::onSetExposureCompensation(int nMedios)
{
    if (m_pCamara)
        m_pCamara->exposure()->setExposureCompensation(nMedios * 0.5);
}

void VImageEdit::onSelectFlash(QAction *pAction)
{
    if (m_pCamara)
        m_pCamara->exposure()->setFlashMode(QCameraExposure::FlashMode(pAction->data().toInt()));
}

// --- The photo -----------------------------------------------------------------------------------------------------------

void VImageEdit::onHacerfoto()
{
    if (!m_pCamara)
        return;
    m_pCamara->searchAndLock();
    // Only starts the shot. The picture arrives in onFotoCapturada, a failure in onFotoError.
    m_pCaptura->capture();
}

void VImageEdit::onFotoCapturada(int, QImage const &imagen)
{
    // The camera may have been stopped or the field made read-only since the shot. The camera
    // stays on here, so the user can take another photo, which replaces this one.
    if (m_pCamara && EsEditable())
        Cambia(imagen);
}

// Some systems can't capture to memory only. Deletes the file that they write.
void VImageEdit::onFotoGuardada(int, QString const &szFichero)
{
    // Closes the camera too. The picture isn't read from the file, since onFotoCapturada takes it
    // from memory.
    onStopCamera();
    if (QFile::exists(szFichero))
        QFile::remove(szFichero);
}

void VImageEdit::onFotoError(int, int, QString const &)
{
    // The message box waits in its own event loop, so the camera is closed first and the picture
    // is back while the user reads.
    onStopCamera();
    QMessageBox::information(this, tr("Error"), tr("Foto no guardada"));
}
