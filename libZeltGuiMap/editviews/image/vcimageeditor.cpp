/*
 * Builds the image editor's toolbars and passes their commands to the scroll area and its canvas,
 * which hold the picture and do the drawing. State comes back through signals: a tool or zoom
 * requested here is shown in the toolbars when the scroll area reports it. The undo object's
 * Changed signal marks the map object as modified and refreshes the interface. Read-only mode
 * disables the actions gathered in m_modifican while the toolbars are built.
 */
#include "vcimageeditor.h"
#include "editviews/base/barravista.h"
#include "editviews/base/edicion.h"
#include "model/vcgestormensajes.h"
#include "shell/widgets/vcpaletawidget.h"
#include "shell/windows/vckeysequence.h"
#include "vcimageeditordeshacer.h"
#include "vcimageeditorscrollarea.h"
#include <QComboBox>
#include <QFileDialog>
#include <QImageWriter>

// Shared by the scroll area, the zoom list and the range check, so that they agree: 16 means 1600
// %.
static constexpr int nZoomMaximoEditor = 16;

// The order matters. The tools toolbar comes first, as the second one takes the magnifier from its
// action group. Both exist before the signals are connected, because the slots use their actions
// and the zoom list. The first colours, tool and zoom are set last, so that signals they cause
// reach the toolbars.
VCImageEditor::VCImageEditor(QWidget *pParent)
    : QMainWindow(pParent), m_pScrollArea(new VCImageEditorScrollArea(this)), m_pHerramientas(new QActionGroup(this))
{
    using S = VCImageEditorScrollArea;
    // QMainWindow makes itself a top-level window even with a parent. This flag turns it back into
    // a widget that can be embedded.
    setWindowFlags(Qt::Widget);
    setCentralWidget(m_pScrollArea);
    setFocusProxy(m_pScrollArea);
    m_pScrollArea->setMaxZoom(nZoomMaximoEditor);
    CreaBarraHerramientas();
    CreaBarraDibujo();

    connect(m_pHerramientas, &QActionGroup::triggered, this, &VCImageEditor::ChangeToTool);
    connect(m_pScrollArea, &S::toolChanged, this, &VCImageEditor::onToolChanged);
    connect(m_pScrollArea, &S::zoomChanged, this, &VCImageEditor::UpdateZoom);
    connect(m_pScrollArea, &S::showGridEnabled, this, &VCImageEditor::onShowGridEnabled);
    connect(m_pScrollArea, &S::colorDraw1Changed, this, &VCImageEditor::updateColorDraw1);
    connect(m_pScrollArea, &S::colorDraw2Changed, this, &VCImageEditor::updateColorDraw2);
    VCImageEditorDeshacer const *pDeshacer = m_pScrollArea->GetCanvas()->GetDeshacer();
    connect(pDeshacer, &VCImageEditorDeshacer::Changed, this, &VCImageEditor::OnMapObjetoModified);
    connect(pDeshacer, &VCImageEditorDeshacer::Changed, this, &VCImageEditor::UpdateUserInterface);

    setColorDraw1(GetColorDraw1PorDefecto());
    setColorDraw2(GetColorDraw2PorDefecto());
    m_pScrollArea->changeToTool(VCImageEditorCanvas::eLapiz);
    setZoomFactor(1);
    UpdateUserInterface();
}

// Defined here because the unique_ptr members need the complete types to delete, and the header
// only declares those classes.
VCImageEditor::~VCImageEditor() = default;

// --- Toolbars ------------------------------------------------------------------------------------------------------------

void VCImageEditor::CreaBarraHerramientas()
{
    using R = VCGestorRecursos;
    using C = VCImageEditorCanvas;
    QToolBar *pBarra = CreaBarraDeVista(this, tr("Herramientas"), "TbarTools");
    addToolBar(Qt::LeftToolBarArea, pBarra);
    // A row's position is the tool's number. ChangeToTool() gets the number from the action's
    // index, and onToolChanged() finds the action by it, so a new tool needs the same place here
    // as in the enum.
    const std::pair<R::EIdIcono, QString> aHerramientas[C::NumeroHerramientas] = {
        {R::ti_lapiz, tr("Lapiz")},
        {R::ti_pincel, tr("Pincel")},
        {R::ti_vaso, tr("Rellenar con color")},
        {R::ti_goma, tr("Goma")},
        {R::ti_cuentagotas, tr("Seleccionar color")},
        {R::ti_rect, tr("Rectangulo")},
        {R::tg_lupa, tr("Lupa")},
    };
    for (int n = 0; n < C::NumeroHerramientas; n++) {
        QAction *pAction = m_pHerramientas->addAction(GetGestorRecursos()->GetIcono(aHerramientas[n].first), aHerramientas[n].second);
        pAction->setCheckable(true);
        // The magnifier belongs to the group, so it excludes the other tools, but
        // AddAccionesZoom() puts it in the other toolbar.
        if (n != C::eLupa)
            pBarra->addAction(pAction);
        // The magnifier and the colour picker don't change the picture, so they stay available in
        // read-only mode.
        if (n != C::eLupa && n != C::eCuentagotas)
            m_modifican.append(pAction);
    }
    pBarra->addSeparator();
    m_pBotonColor1 = AddBotonColor(pBarra, tr("Color izquierdo"), &VCImageEditor::onPaletaColorLeft, &VCImageEditor::onTransparenteColorLeft);
    m_pBotonColor2 = AddBotonColor(pBarra, tr("Color derecho"), &VCImageEditor::onPaletaColorRight, &VCImageEditor::onTransparenteColorRight);
    pBarra->addSeparator();

    // Makes one solid black pen for each width, with the given cap and join.
    const auto pens = [](std::initializer_list<int> anchos, Qt::PenCapStyle eCabo, Qt::PenJoinStyle eUnion) {
        QList<QPen> lista;
        for (const int nAncho : anchos)
            lista.append(QPen(Qt::black, nAncho, Qt::SolidLine, eCabo, eUnion));
        return lista;
    };
    // Six strokes: round ones of 1, 5 and 7 pixels, then square ones of 2, 4 and 8.
    const QList<QPen> trazos = pens({1, 5, 7}, Qt::RoundCap, Qt::RoundJoin) + pens({2, 4, 8}, Qt::SquareCap, Qt::MiterJoin);
    AddFormas(pBarra, C::ePincel, trazos);
    AddFormas(pBarra, C::eGoma, pens({2, 4, 8}, Qt::SquareCap, Qt::BevelJoin));
    AddFormas(pBarra, C::eRectangulo, trazos);
}

void VCImageEditor::CreaBarraDibujo()
{
    using R = VCGestorRecursos;
    QToolBar *pBarra = CreaBarraDeVista(this, tr("Dibujo"), "TbarDibujo");
    m_modifican += AddAccionDeVista(pBarra, R::tg_abrir, tr("Importar imagen"), Qt::CTRL + Qt::SHIFT + Qt::Key_I, [this] { onImportarImage(); });
    // Not added to m_modifican, since exporting only reads the picture.
    AddAccionDeVista(pBarra, R::ti_exportarimagen, tr("Exportar imagen"), Qt::CTRL + Qt::SHIFT + Qt::Key_E, [this] { onExportarImage(); });
    pBarra->addSeparator();
    AddAccionesZoom(pBarra);
    pBarra->addSeparator();
    m_modifican += AddAccionDeVista(pBarra, R::ti_mirrorh, tr("Espejo horizontal"), {}, [this] { onMirrorHorizontal(); });
    m_modifican += AddAccionDeVista(pBarra, R::ti_mirrorv, tr("Espejo vertical"), {}, [this] { onMirrorVertical(); });
    m_modifican += AddAccionDeVista(pBarra, R::ti_girarleft, tr("Girar 90 izquierda"), {}, [this] { onGirar90Left(); });
    m_modifican += AddAccionDeVista(pBarra, R::ti_girarright, tr("Girar 90 &derecha"), {}, [this] { onGirar90Right(); });
    pBarra->addSeparator();
    AddAccionesEdicion(pBarra);
    pBarra->addSeparator();
    AnteponTeclas(AddAccionDeVista(pBarra, R::tg_propiedades, tr("Propiedades"), VCKeySequence(VCKeySequence::eKeyPropiedades),
                                   [this] { onPropiedades(); }), m_pScrollArea);
    // Runs once the toolbar is complete, so that the context menu offers the same commands,
    // separators included. The zoom list is left out because its action holds a single widget,
    // which belongs in the toolbar.
    for (QAction *pAction : pBarra->actions()) {
        if (pBarra->widgetForAction(pAction) != m_pZoom)
            m_pScrollArea->addAction(pAction);
    }
    m_pScrollArea->setContextMenuPolicy(Qt::ActionsContextMenu);
}

void VCImageEditor::AddAccionesZoom(QToolBar *pBarra)
{
    using R = VCGestorRecursos;
    pBarra->addAction(m_pHerramientas->actions().at(VCImageEditorCanvas::eLupa));
    m_pActionAmpliar = AddAccionDeVista(pBarra, R::tg_ampliar, tr("Ampliar zoom"), QKeySequence::ZoomIn, [this] { onAmpliarZoom(); });
    m_pZoom = new QComboBox;
    // Entry n stands for zoom n + 1: entry 0 is the real size, entry 1 is 200 % and entry 15 is
    // 1600 %. onZoomChanged() and UpdateZoom() convert between the two.
    m_pZoom->addItem(tr("Tamaño real"));
    for (int n = 2; n <= nZoomMaximoEditor; n++)
        m_pZoom->addItem(tr("%1 %").arg(100 * n));
    // activated() is emitted only when the user chooses an entry, so setCurrentIndex() in
    // UpdateZoom() doesn't set the zoom again.
    connect(m_pZoom, QOverload<int>::of(&QComboBox::activated), this, &VCImageEditor::onZoomChanged);
    pBarra->addWidget(m_pZoom)->setText(tr("Zoom"));
    m_pActionReducir = AddAccionDeVista(pBarra, R::tg_reducir, tr("Reducir zoom"), QKeySequence::ZoomOut, [this] { onReducirZoom(); });
    pBarra->addSeparator();
    m_pActionRejilla = AddAccionDeVista(pBarra, R::ti_cuadricula, tr("Rejilla"), {}, [this] { onShowGrid(m_pActionRejilla->isChecked()); });
    m_pActionRejilla->setCheckable(true);
    m_pActionRejilla->setChecked(true);
}

void VCImageEditor::AddAccionesEdicion(QToolBar *pBarra)
{
    using R = VCGestorRecursos;
    QAction *pCortar = AddAccionDeVista(pBarra, R::tg_cortar, tr("Cor&tar"), QKeySequence::Cut, [this] { OnCortar(); });
    QAction *pCopiar = AddAccionDeVista(pBarra, R::tg_copiar, tr("&Copiar"), QKeySequence::Copy, [this] { OnCopiar(); });
    QAction *pPegar = AddAccionDeVista(pBarra, R::tg_pegar, tr("&Pegar"), QKeySequence::Paste, [this] { OnPegar(); });
    pCortar->setStatusTip(tr("Mueve al portapapeles la selección"));
    pCopiar->setStatusTip(tr("Copia al portapapeles la selección"));
    pPegar->setStatusTip(tr("Pega el contenido del portapapeles"));
    pBarra->addSeparator();
    QAction *pDeshacer = m_pScrollArea->GetCanvas()->GetDeshacer()->CreaActionDeshacer(this);
    QAction *pRehacer = m_pScrollArea->GetCanvas()->GetDeshacer()->CreaActionRehacer(this);
    pDeshacer->setShortcuts(QKeySequence::Undo);
    pRehacer->setShortcuts(QKeySequence::Redo);
    pBarra->addActions({pDeshacer, pRehacer});
    // Copying leaves the picture unchanged, so only cutting and pasting depend on read-only mode
    // here. The second list is for CedeTeclasDeEdicion().
    m_modifican += {pCortar, pPegar};
    m_deEdicion = {pCortar, pCopiar, pPegar, pDeshacer, pRehacer};
}

void VCImageEditor::CedeTeclasDeEdicion()
{
    // The actions stay in the toolbar and the menu and lose only their keys. Qt runs neither of
    // two active actions that share a key in the same window.
    for (QAction *pAction : qAsConst(m_deEdicion))
        pAction->setShortcuts(QList<QKeySequence>());
}

// --- The picture and the state -------------------------------------------------------------------------------------------

VCImagen *VCImageEditor::GetImagen() const { return m_pScrollArea->GetImagen(); }

void VCImageEditor::SetImagenExterna(VCImagen *pImagen)
{
    // An empty picture would leave nothing to draw on. The caller's own object is filled, so it is
    // no longer null afterwards.
    if (pImagen->isNull()) {
        QImage vacia(100, 100, QImage::Format_ARGB32);
        vacia.fill(Qt::transparent);
        pImagen->SetImage(vacia);
    }
    m_pScrollArea->SetImagen(pImagen);
    // Deletes the picture owned until now, if there is one. The scroll area must have received the
    // new one before, or it would still point to the deleted picture.
    m_pImagenInterna.reset();
    UpdateUserInterface();
}

void VCImageEditor::SetImagenInterna(VCImagen *pImagen)
{
    SetImagenExterna(pImagen);
    // Ownership is taken last: SetImagenExterna() resets this pointer and would otherwise delete
    // the new picture.
    m_pImagenInterna.reset(pImagen);
}

void VCImageEditor::SetSoloLectura(bool bSoloLectura)
{
    for (QAction *pAction : qAsConst(m_modifican))
        pAction->setEnabled(!bSoloLectura);
    m_pScrollArea->SetSoloLectura(bSoloLectura);
    // Must follow the change of mode, because it reads the canvas's read-only state to enable the
    // actions for transparent colours.
    UpdateUserInterface();
}

void VCImageEditor::UpdateUserInterface()
{
    // The palette is discarded because its colours may no longer match the picture.
    m_pPaleta.reset();
    for (QAction *pAction : qAsConst(m_transparentes))
        pAction->setEnabled(m_pScrollArea->tieneTransparencia() && !m_pScrollArea->GetCanvas()->EsSoloLectura());
    UpdateZoom(m_pScrollArea->getZoomFactor());
    CompruebaColorDraw();
}

void VCImageEditor::OnMapObjetoModified()
{
    // Runs at the undo object's signal, so the commands below don't mark the object themselves.
    if (PuedeModificarse(m_pMapObjeto))
        m_pMapObjeto->SetModified();
}

void VCImageEditor::ChangeToTool(QAction *pAction)
{
    m_pScrollArea->changeToTool(m_pHerramientas->actions().indexOf(pAction));
}

void VCImageEditor::onToolChanged(int nTool)
{
    // value() returns null for a number outside the group. setChecked() doesn't emit triggered(),
    // so ChangeToTool() isn't called again.
    if (QAction *pAction = m_pHerramientas->actions().value(nTool))
        pAction->setChecked(true);
    UpdateFormas(nTool);
}

// --- Zoom ----------------------------------------------------------------------------------------------------------------

void VCImageEditor::setZoomFactor(int nZoom)
{
    if (nZoom >= 1 && nZoom <= nZoomMaximoEditor)
        m_pScrollArea->setZoomFactor(nZoom);
    // Reads back the real factor, so a refused value also leaves the controls right. At 16, a
    // request for 17 changes nothing and the list still shows 1600 %.
    UpdateZoom(m_pScrollArea->getZoomFactor());
}

void VCImageEditor::UpdateZoom(int nZoom)
{
    m_pZoom->setCurrentIndex(nZoom - 1);
    m_pActionAmpliar->setEnabled(nZoom < nZoomMaximoEditor);
    m_pActionReducir->setEnabled(nZoom > 1);
}

void VCImageEditor::onAmpliarZoom() { setZoomFactor(m_pScrollArea->getZoomFactor() + 1); }
void VCImageEditor::onReducirZoom() { setZoomFactor(m_pScrollArea->getZoomFactor() - 1); }
void VCImageEditor::onShowGridEnabled(bool bEnabled) { m_pActionRejilla->setEnabled(bEnabled); }

void VCImageEditor::onShowGrid(bool bVer)
{
    m_pScrollArea->GetCanvas()->showGrid(bVer);
    // Keeps the button right when the slot is called by something other than the button.
    m_pActionRejilla->setChecked(bVer);
}

// --- Commands -----------------------------------------------------------------------------------------------------------

// Undo steps are pushed before the picture changes, which updates the interface too early. Commands that may bring another
// palette therefore update it again.
void VCImageEditor::onImportarImage()
{
    const QString szSenda = QFileDialog::getOpenFileName(this, tr("Importar imagen"), m_szLastPath, GetFilterStringForImageFiles());
    if (szSenda.isEmpty())
        return;
    // Static, so all editors share it. The next import dialog starts at this file, even if
    // importing it fails.
    m_szLastPath = szSenda;
    if (m_pScrollArea->importarImage(szSenda))
        UpdateUserInterface();
    else
        GetGestorMensajes()->Send(tr("No se ha podido importar la imagen"), VCGestorMensajes::Aviso, 0);
}

void VCImageEditor::onExportarImage()
{
    // With the formats bmp and png, the finished filter ends in "( *.bmp *.png )".
    QString szFiltro = tr("Imágenes") + QLatin1String(" ( ");
    for (QByteArray const &baFormato : QImageWriter::supportedImageFormats())
        szFiltro += QStringLiteral("*.%1 ").arg(QLatin1String(baFormato));
    QFileDialog dialogo(this, tr("Exportar imagen"), QStringLiteral("."), szFiltro + QLatin1Char(')'));
    dialogo.setAcceptMode(QFileDialog::AcceptSave);
    // Used when the name has no extension: "dibujo" becomes "dibujo.png".
    dialogo.setDefaultSuffix(QStringLiteral("png"));
    // A cancelled dialog ends the condition early, so nothing is exported and no warning appears.
    if (dialogo.exec() == QDialog::Accepted && !m_pScrollArea->exportarImage(dialogo.selectedFiles().value(0)))
        VCImageEditorCanvas::Avisa(this, true, tr("No se ha podido exportar la imagen"));
}

// Mirroring and turning only move pixels and bring no other palette, so they need no second
// update.
void VCImageEditor::onMirrorHorizontal() { m_pScrollArea->mirrorHorizontal(); }
void VCImageEditor::onMirrorVertical() { m_pScrollArea->mirrorVertical(); }
void VCImageEditor::onGirar90Left() { m_pScrollArea->girar90Left(); }
void VCImageEditor::onGirar90Right() { m_pScrollArea->girar90Right(); }
void VCImageEditor::OnCopiar() { m_pScrollArea->Copiar(); }

void VCImageEditor::onPropiedades()
{
    // Also available in read-only mode, as its action isn't in m_modifican.
    m_pScrollArea->GetCanvas()->ShowDlgPropImg();
    UpdateUserInterface();
}

void VCImageEditor::OnCortar()
{
    m_pScrollArea->Cortar();
    UpdateUserInterface();
}

void VCImageEditor::OnPegar()
{
    m_pScrollArea->Pegar();
    UpdateUserInterface();
}
