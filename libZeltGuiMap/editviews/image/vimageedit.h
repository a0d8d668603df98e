#pragma once
#include "shell/browsers/vabstractbrowser.h"
#include <QImage>

class QAction;
class QActionGroup;
class QCamera;
class QCameraImageCapture;
class QCameraViewfinder;
class QToolBar;
class VCImagen;
class VImageWidget;

// Shows a picture scaled, tiled or in its own size. The user can edit, cut, copy and paste it, or take it with a camera.
class VImageEdit : public VAbstractBrowser
{
    Q_OBJECT
    Q_PROPERTY(bool readOnly READ isReadOnly WRITE setReadOnly)
    Q_PROPERTY(bool modified READ isModified WRITE setModified)
    Q_PROPERTY(bool focus READ TieneFoco)
public:
    VImageEdit(QWidget *pParent, bool bMarco, Qt::Alignment alineacionBoton);
    ~VImageEdit() override;

    VImageWidget *GetImageWidget() const { return m_pImageWidget; }      // set its context menu policy to show its menu
    QImage const &GetImage() const { return m_imagen; }
    void SetImage(QImage const &imagen);                  // clears isModified(), emits no imageChanged()
    bool isReadOnly() const { return m_bSoloLectura; }
    void setReadOnly(bool bSoloLectura);
    bool isModified() const { return m_bModificada; }     // changed by the user or a script
    void setModified(bool bModificada) { m_bModificada = bModificada; }
    bool TieneFoco() const;
    void ActualizaSeleccionAspecto();

    void onPressBrowser() override { onEditarImagen(); }
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    int viewMode() { return m_nAspecto; }
    void setViewMode(int nMode);
    QObject *image();                                     // a copy, owned by this widget
    void setImage(VCImagen *pImagen);
    void editDialog() { onEditarImagen(); }
    void cut() { onCortarImagen(); }
    void copy() { onCopiarImagen(); }
    void paste() { onPegarImagen(); }
    bool canPaste();
    void onEscalarImagen(QAction *pAction);
    void onEditarImagen();
    void onCortarImagen();
    void onCopiarImagen();
    void onPegarImagen();

    // --- Camera: while it is on, its viewfinder and toolbar replace the picture (vimageedit_camara.cpp) ---
    bool isCameraActive() { return m_pCamara; }
    void startDefaultCamera() { startCamera(QByteArray()); }
    void startCamera(QByteArray baDeviceName);
    void stopCamera() { onStopCamera(); }
    void takePicture() { onHacerfoto(); }
    void onStartCamera() { startDefaultCamera(); }
    void onStartCamera(QAction *pAction);
    void onStopCamera();
    void onHacerfoto();
    void onFotoCapturada(int nId, QImage const &imagen);
    void onFotoGuardada(int nId, QString const &szFichero);
    void onFotoError(int nId, int nError, QString const &szError);
    void onSelectExposure(QAction *pAction);
    void onSetExposureCompensation(int nMedios);
    void onSelectFlash(QAction *pAction);

signals:
    void imageChanged();

private:
    bool EsEditable() const { return !m_bSoloLectura && isEnabled(); }
    void Cambia(QImage const &imagen);
    void Muestra();
    void OfreceCamaras();
    void CreaBarraCamara();
    void AddExposicion();
    void AddFlash();

    VImageWidget *m_pImageWidget;                         // owned; paints m_imagen
    QImage m_imagen;
    bool m_bModificada = false;
    bool m_bSoloLectura = false;
    int m_nAspecto;
    QActionGroup *m_pGrupoEscala;
    QAction *m_pEditar, *m_pCortar, *m_pPegar;
    QPointer<QAction> m_pEntradaCamaras;
    QCamera *m_pCamara = nullptr;                         // these four are created and deleted together
    QCameraViewfinder *m_pVisor = nullptr;
    QCameraImageCapture *m_pCaptura = nullptr;
    QToolBar *m_pBarraCamara = nullptr;
};
