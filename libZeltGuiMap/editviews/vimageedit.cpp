/*
 * Holds a picture, paints it through a child widget and lets the user or a script replace it.
 * Changes by the user or a script all go through Cambia, which marks the picture as modified and
 * emits imageChanged; SetImage loads a picture without doing either. Muestra then hands picture
 * and view mode to the widget. Editing stops when the editor is read-only or disabled, while
 * copying and changing the scale still work.
 */
#include "vimageedit.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"
#include "shell/vcgestorrecursos.h"
#include "shell/widgets/vimagewidget.h"
#include <QActionGroup>
#include <QApplication>
#include <QClipboard>
#include <QFileDialog>
#include <QImageReader>
#include <QMessageBox>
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
    // The inner widget has the focus and receives the mouse and keys, so the editor must watch its
    // events to react to them.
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
        // The mode travels in the action's data: the handler below reads it from there, and
        // setViewMode looks for it to tick the right entry.
        pEscala->setData(escala.second);
    }
    // Qt emits triggered when the user picks an entry but not on setChecked, so the tick that
    // setViewMode sets does not call back here.
    connect(m_pGrupoEscala, &QActionGroup::triggered, this, [this](QAction *pEscala) { setViewMode(pEscala->data().toInt()); });

    using R = VCGestorRecursos;
    const auto crea = [this](R::EIdIcono eIcono, QString const &szTexto, QKeySequence const &tecla, void (VImageEdit::*pSlot)()) {
        auto *pAction = new QAction(GetGestorRecursos()->GetIcono(eIcono, 0), szTexto, this);
        pAction->setShortcut(tecla);
        // The actions are added to the image widget, so with this context their keys work only
        // while that widget has the focus and do not clash with the same keys elsewhere in the
        // window.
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
    m_pElegir = crea(R::tg_abrir, tr("Elegir imagen..."), QKeySequence(), &VImageEdit::onElegirImagen);
    m_pImageWidget->addActions(m_pGrupoEscala->actions());
    m_pImageWidget->addActions({separa(), m_pCortar, pCopiar, m_pPegar, separa(), m_pElegir});
    setViewMode(m_nAspecto);
}

void VImageEdit::setReadOnly(bool bSoloLectura)
{
    m_bSoloLectura = bSoloLectura;
    // Copy is left out because it does not alter the picture, which is also why it needs no member
    // of its own.
    for (QAction *pAction : {m_pElegir, m_pCortar, m_pPegar})
        pAction->setEnabled(!bSoloLectura);
}

bool VImageEdit::TieneFoco() const { return m_pImageWidget->hasFocus(); }

bool VImageEdit::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    const QEvent::Type eTipo = pEvento->type();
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
        // The image widget does not handle Tab itself: a copy of the key goes to the editor, which
        // stands for the whole control in the focus order. The modifiers are copied too, so Shift
        // is not lost.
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
    // The widget gets a pointer to the member and not a copy, so after each change of m_imagen
    // this must run again to repaint and to switch between the pointer and null.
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

// The picture and the flag are set before the signal, so whoever receives it already finds the new
// image and isModified true.
void VImageEdit::Cambia(QImage const &imagen)
{
    m_imagen = imagen;
    m_bModificada = true;
    Muestra();
    emit imageChanged();
}

// Its original size has one entry, wherever it stands.
void VImageEdit::setViewMode(int nMode)
{
    m_nAspecto = nMode;
    // The mode that puts the original size at the top left has no entry of its own, so the centred
    // one is ticked for it. m_nAspecto keeps the real mode, and the painting follows that.
    const int nEntrada = nMode == VImageWidget::ViewModeOriginalLeftTop ? int(VImageWidget::ViewModeOriginalCenter) : nMode;
    const QList<QAction *> escalas = m_pGrupoEscala->actions();
    for (QAction *pEscala : escalas)
        if (pEscala->data().toInt() == nEntrada)
            pEscala->setChecked(true);
    // The group is exclusive, so ticking one entry has cleared the others; a mode without an entry
    // leaves the ticks as they were but is still passed to the widget.
    Muestra();
}

QObject *VImageEdit::image()
{
    // Each call creates a new object, whose parent is the editor, so it goes with the editor at
    // the latest. Changing it does not affect m_imagen.
    auto *pImagen = new VCImagen(m_imagen);
    pImagen->setParent(this);
    return pImagen;
}

void VImageEdit::setImage(VCImagen *pImagen)
{
    // A null argument empties the editor. If it is already empty nothing happens, so no change is
    // reported.
    if (EsEditable() && (pImagen || !m_imagen.isNull()))
        Cambia(pImagen ? pImagen->GetImage() : QImage());
}

void VImageEdit::onElegirImagen()
{
    // Disabling the menu action is not enough: a double click and F4 also lead here through
    // onPressBrowser.
    if (!EsEditable())
        return;
    const QString szFichero = QFileDialog::getOpenFileName(this, tr("Elegir imagen"), QString(), GetFilterStringForImageFiles());
    if (!szFichero.isEmpty()) {
        QImageReader lector(szFichero);
        // This must be set before reading, so that a photo whose file stores a rotation appears
        // upright.
        lector.setAutoTransform(true);
        const QImage imagen = lector.read();
        // A file that cannot be read leaves the present picture and its modified flag untouched.
        if (imagen.isNull())
            QMessageBox::warning(this, tr("Elegir imagen"), tr("No se ha podido leer la imagen:\n%1").arg(lector.errorString()));
        else
            Cambia(imagen);
    }
    setFocus(Qt::OtherFocusReason);
}

void VImageEdit::onCopiarImagen()
{
    if (!m_imagen.isNull())
        QApplication::clipboard()->setImage(m_imagen);
}

void VImageEdit::onCortarImagen()
{
    // Copying comes first, as the picture is gone afterwards. In a read-only editor this still
    // copies but removes nothing.
    onCopiarImagen();
    if (EsEditable() && !m_imagen.isNull())
        Cambia(QImage());
}

void VImageEdit::onPegarImagen()
{
    // The clipboard gives a null image when it holds no picture, so that case and a read-only
    // editor both end without a change.
    const QImage imagen = EsEditable() ? QApplication::clipboard()->image() : QImage();
    if (!imagen.isNull())
        Cambia(imagen);
}

bool VImageEdit::canPaste()
{
    QMimeData const *pDatos = QApplication::clipboard()->mimeData();
    return EsEditable() && pDatos && pDatos->hasImage();
}
