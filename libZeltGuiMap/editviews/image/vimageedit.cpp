/*
 * Keeps one picture and lets the user or a script replace it. Changes by editing, pasting,
 * cutting, scripts or the camera end in Cambia, which marks the picture as modified and emits
 * imageChanged; SetImage loads a picture without either. Both then call Muestra, which hands
 * picture and view mode to the image widget for painting. The menu actions belong to that inner
 * widget, and its mouse and key events reach this class through an event filter.
 */
#include "vimageedit.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"
#include "shell/vcgestorrecursos.h"
#include "shell/widgets/vimagewidget.h"
#include "vcimageeditordlg.h"
#include <QActionGroup>
#include <QApplication>
#include <QClipboard>
#include <QMimeData>
#include <QMouseEvent>

VImageEdit::VImageEdit(QWidget *pParent, bool bMarco, Qt::Alignment alineacionBoton)
    : VAbstractBrowser(pParent)
    , m_pImageWidget(new VImageWidget(this))
    , m_nAspecto(VImageWidget::ViewModeProportionalNotStrech)
    , m_pGrupoEscala(new QActionGroup(this))
{
    m_pImageWidget->setFrameShape(bMarco ? QFrame::StyledPanel : QFrame::NoFrame);
    m_pImageWidget->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    m_pImageWidget->setFocusPolicy(Qt::WheelFocus);
    SetWidget(m_pImageWidget, false);
    SetAlignBoton(alineacionBoton);
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Dibujo, szIcono, 0);
    SetIcono(QIcon(szIcono));
    // The inner widget has the focus and gets the mouse, so its events must be caught here.
    m_pImageWidget->installEventFilter(this);

    const std::pair<QString, int> aEscalas[] = {
        {tr("Estirar / Encoger"), VImageWidget::ViewModeStrechShrink},
        {tr("Proporcionar sin ampliar"), VImageWidget::ViewModeProportionalNotStrech},
        {tr("Proporcionar"), VImageWidget::ViewModeProportional},
        {tr("Mosaico"), VImageWidget::ViewModeTile},
        {tr("Tamaño original centrado"), VImageWidget::ViewModeOriginalCenter},
    };
    for (auto const &escala : aEscalas) {
        QAction *pEscala = m_pGrupoEscala->addAction(escala.first);
        pEscala->setCheckable(true);
        // The view mode travels as the action's data, so onEscalarImagen needs no table of its
        // own.
        pEscala->setData(escala.second);
    }
    connect(m_pGrupoEscala, &QActionGroup::triggered, this, &VImageEdit::onEscalarImagen);

    using R = VCGestorRecursos;
    const auto crea = [this](R::EIdIcono eIcono, QString const &szTexto, QKeySequence const &tecla, void (VImageEdit::*pSlot)()) {
        auto *pAction = new QAction(GetGestorRecursos()->GetIcono(eIcono, 0), szTexto, this);
        pAction->setShortcut(tecla);
        // The shortcut works only while the image widget itself has the focus. With a wider
        // context, two of these editors in one window would make Ctrl+C ambiguous.
        pAction->setShortcutContext(Qt::WidgetShortcut);
        connect(pAction, &QAction::triggered, this, pSlot);
        return pAction;
    };
    const auto separa = [this] {
        auto *pSeparador = new QAction(this);
        pSeparador->setSeparator(true);
        return pSeparador;
    };
    m_pCortar = crea(R::tg_cortar, tr("Cortar"), QKeySequence::Cut, &VImageEdit::onCortarImagen);
    QAction *pCopiar = crea(R::tg_copiar, tr("Copiar"), QKeySequence::Copy, &VImageEdit::onCopiarImagen);
    m_pPegar = crea(R::tg_pegar, tr("Pegar"), QKeySequence::Paste, &VImageEdit::onPegarImagen);
    m_pEditar = new QAction(tr("Editar imagen"), this);
    connect(m_pEditar, &QAction::triggered, this, &VImageEdit::onEditarImagen);
    m_pImageWidget->addActions(m_pGrupoEscala->actions());
    m_pImageWidget->addActions({separa(), m_pCortar, pCopiar, m_pPegar, separa(), m_pEditar});
    // Comes after the group is filled, because it also checks the entry of the initial mode.
    setViewMode(m_nAspecto);
}

VImageEdit::~VImageEdit()
{
    // Stops the camera while the viewfinder, the toolbar and the image widget still exist. Does
    // nothing if no camera is on.
    onStopCamera();
}

void VImageEdit::setReadOnly(bool bSoloLectura)
{
    m_bSoloLectura = bSoloLectura;
    // Copying and scaling don't change the picture, so they stay available when read-only.
    for (QAction *pAction : {m_pEditar, m_pCortar, m_pPegar})
        pAction->setEnabled(!bSoloLectura);
}

bool VImageEdit::TieneFoco() const { return m_pImageWidget->hasFocus(); }

bool VImageEdit::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    const QEvent::Type eTipo = pEvento->type();
    // Renews the camera entry before the menu is built from the widget's actions. There is no
    // return, so that the event goes on.
    if (pObjeto == m_pImageWidget && eTipo == QEvent::ContextMenu)
        OfreceCamaras();
    if (pObjeto == m_pImageWidget && eTipo == QEvent::MouseButtonDblClick && static_cast<QMouseEvent *>(pEvento)->button() == Qt::LeftButton) {
        onPressBrowser();
        return true;
    }
    if (pObjeto == m_pImageWidget && eTipo == QEvent::KeyPress) {
        auto *pTecla = static_cast<QKeyEvent *>(pEvento);
        if (pTecla->key() == Qt::Key_F4) {
            onPressBrowser();
            return true;
        }
        // Sends a copy of the key to this editor and stops the original, so that the inner widget
        // doesn't move the focus by itself.
        if (pTecla->key() == Qt::Key_Tab || pTecla->key() == Qt::Key_Backtab) {
            QKeyEvent otra(pTecla->type(), pTecla->key(), pTecla->modifiers(), pTecla->text(), pTecla->isAutoRepeat());
            QCoreApplication::sendEvent(this, &otra);
            return true;
        }
    }
    return VAbstractBrowser::eventFilter(pObjeto, pEvento);
}

// --- The picture -------------------------------------------------------------------------------------------------------

void VImageEdit::Muestra()
{
    // The widget gets a pointer to m_imagen, not a copy, and nullptr stands for no picture. Each
    // change of m_imagen must therefore be followed by a call of this method.
    m_pImageWidget->imagen = m_imagen.isNull() ? nullptr : &m_imagen;
    m_pImageWidget->modo = m_nAspecto;
    m_pImageWidget->update();
}

void VImageEdit::SetImage(QImage const &imagen)
{
    m_imagen = imagen;
    m_bModificada = false;
    Muestra();
}

void VImageEdit::Cambia(QImage const &imagen)
{
    // The picture, the flag and the display are up to date before the signal, so that its slots
    // see the new state.
    m_imagen = imagen;
    m_bModificada = true;
    Muestra();
    emit imageChanged();
}

void VImageEdit::setViewMode(int nMode)
{
    m_nAspecto = nMode;
    ActualizaSeleccionAspecto();
    Muestra();
}

void VImageEdit::onEscalarImagen(QAction *pAction) { setViewMode(pAction->data().toInt()); }

// The menu has only one entry for the original size, which may be shown in the centre or at the top left.
void VImageEdit::ActualizaSeleccionAspecto()
{
    // Only the check mark is mapped; m_nAspecto keeps the top left mode. setChecked() emits no
    // triggered(), so this doesn't lead back to onEscalarImagen.
    const int nEntrada = m_nAspecto == VImageWidget::ViewModeOriginalLeftTop ? int(VImageWidget::ViewModeOriginalCenter) : m_nAspecto;
    for (QAction *pEscala : m_pGrupoEscala->actions()) {
        if (pEscala->data().toInt() == nEntrada)
            pEscala->setChecked(true);
    }
}

QObject *VImageEdit::image()
{
    auto *pImagen = new VCImagen(m_imagen);
    pImagen->setParent(this);
    return pImagen;
}

void VImageEdit::setImage(VCImagen *pImagen)
{
    // Null clears the picture. Clearing an empty one does nothing and emits no signal.
    if (EsEditable() && (pImagen || !m_imagen.isNull()))
        Cambia(pImagen ? pImagen->GetImage() : QImage());
}

// The form or the cell may be deleted while the dialog is open. That deletes this object and the dialog, too.
void VImageEdit::onEditarImagen()
{
    if (!EsEditable())
        return;
    // The pointer becomes null if the dialog is deleted during exec(). This object is then gone
    // too, so no member may be used after that.
    const QPointer<VCImageEditorDlg> pDialogo = new VCImageEditorDlg(this);
    pDialogo->SetImage(m_imagen);
    const bool bAceptado = pDialogo->exec() == QDialog::Accepted;
    if (!pDialogo)
        return;
    const bool bCambiada = bAceptado && pDialogo->IsImagenModified();
    // Takes the picture out before the dialog is deleted.
    const QImage imagen = pDialogo->GetImage();
    delete pDialogo;
    setFocus(Qt::OtherFocusReason);
    if (bCambiada)
        Cambia(imagen);
}

void VImageEdit::onCopiarImagen()
{
    // An empty picture leaves the clipboard as it was.
    if (!m_imagen.isNull())
        QApplication::clipboard()->setImage(m_imagen);
}

void VImageEdit::onCortarImagen()
{
    // Copies even when read-only; only the clearing needs an editable field.
    onCopiarImagen();
    if (EsEditable() && !m_imagen.isNull())
        Cambia(QImage());
}

void VImageEdit::onPegarImagen()
{
    // A read-only field and a clipboard without a picture both give a null image, which changes
    // nothing.
    const QImage imagen = EsEditable() ? QApplication::clipboard()->image() : QImage();
    if (!imagen.isNull())
        Cambia(imagen);
}

bool VImageEdit::canPaste()
{
    QMimeData const *pDatos = QApplication::clipboard()->mimeData();
    return EsEditable() && pDatos && pDatos->hasImage();
}
