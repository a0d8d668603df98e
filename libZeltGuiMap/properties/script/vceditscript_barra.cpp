#include "vceditscript.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/vcmapcaja.h"
#include "ficheros.h"
#include "model/vcgestormensajes.h"
#include "script/marcoscript.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcaction.h"
#include <QComboBox>
#include <QFileDialog>
#include <QMenu>
#include <QPrintDialog>
#include <QShortcut>
#include <QTemporaryFile>
#include <QToolBar>
#include <QToolButton>
#include <Qsci/qsciprinter.h>

static constexpr int ZoomMinimoScript = -8, ZoomMaximoScript = 16;

// The shortcut works only while the focus is in this editor, as a window may contain several.
QAction *VCEditScript::AddAction(int nIcono, QString const &szTexto, QKeySequence const &teclas, std::function<void(bool)> const &haz)
{
    auto *pAction = new VCAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::EIdIcono(nIcono)), szTexto, this);
    pAction->SetShortcut(teclas, Qt::WidgetWithChildrenShortcut, !teclas.isEmpty());
    connect(pAction, &QAction::triggered, this, haz);
    m_pToolBar->addAction(pAction);
    addAction(pAction);
    return pAction;
}

void VCEditScript::CreateToolBar()
{
    using I = VCGestorRecursos;
    m_pToolBar = new QToolBar;
    m_pToolBar->setIconSize(QSize(16, 16));
    m_pToolBar->addWidget(CreateToolButtonConfig());
    if (EsJavaScript())
        AddActionsJavaScript();
    if (m_pCaja && (EsJavaScript() || m_szExtension == QLatin1String("qml"))) {
        if (!EsJavaScript())
            m_pToolBar->addSeparator();
        m_aActionsEscritura.append(AddAction(I::tf_campos, tr("Asistente: Tablas"), {}, [this](bool) { onAsistenteTablas(); }));
        m_aActionsEscritura.append(AddAction(I::tg_objeto, tr("Asistente: IdentificadorRef de objeto"), {},
                                             [this](bool) { onIdRefObjeto(); }));
    }
    AddActionsEdicion();
    AddActionsZoom();
    m_pToolBar->addSeparator();
    AddAction(I::tg_imprimir, tr("Imprimir"), {}, [this](bool) { onPrint(); });
    AddAction(I::tg_print_pdf, tr("Imprimir a fichero pdf"), {}, [this](bool) { onExportToPDF(); });
    if (!EsJavaScript())
        return;
    m_pToolBar->addSeparator();
    m_pActionAyuda = AddAction(I::tg_ayuda, tr("Ver ayuda"), QKeySequence(tr("Ctrl+F1")), [this](bool bShow) {
        const bool bPrimeraVez = !m_pWebAyuda;
        showAyuda(bShow);
        if (bPrimeraVez)
            CargaAyuda(QString());
    });
    m_pActionAyuda->setCheckable(true);
    auto *pContexto = new QShortcut(QKeySequence::WhatsThis, m_pEditor, nullptr, nullptr, Qt::WidgetShortcut);
    connect(pContexto, &QShortcut::activated, this, &VCEditScript::onAyudaContext);
}

void VCEditScript::AddActionsJavaScript()
{
    using I = VCGestorRecursos;
    AddAction(I::tf_verificar, tr("Verificar sintaxis JavaScript"), {}, [this](bool) { onCheckSyntaxJS(); });
    m_pActionDebug = AddAction(I::td_conmutarpunto, tr("Conmutar punto de interrupción"), Qt::Key_F9,
                               [this](bool bChecked) { onDebugJS(bChecked); });
    m_pActionDebug->setCheckable(true);
    if (!m_pCaja)
        return;
    m_pToolBar->addSeparator();
    m_aActionsEscritura.append(AddAction(I::tj_include, tr("Asistente: #include otro JavaScript"), {},
                                         [this](bool) { onImportJS(); }));
    m_pActionAbrirInclude = AddAction(I::tg_abrir, tr("Abrir script #include"), {}, [this](bool) { onOpenImportedJS(); });
    m_aActionsEscritura.append(m_pToolBar->addWidget(CreateToolButtonImport(I::ts_importclass, QStringLiteral("importClass"),
                                                                            getClasesImportables())));
    m_aActionsEscritura.append(m_pToolBar->addWidget(CreateToolButtonImport(I::ts_importapi, QStringLiteral("importApi"),
                                                                            getApisImportables())));
}

// These actions show their keys, but have no shortcuts: the text editor handles the keys
// itself, and the window may also use them.
void VCEditScript::AddActionsEdicion()
{
    using I = VCGestorRecursos;
    const auto anade = [this](int nIcono, QString const &szTexto, QKeySequence::StandardKey eTecla, void (QsciScintilla::*haz)()) {
        QAction *pAction = AddAction(nIcono, szTexto, eTecla, [this, haz](bool) { (m_pEditor->*haz)(); });
        pAction->setShortcut(QKeySequence());
        return pAction;
    };
    m_pToolBar->addSeparator();
    m_pActionCortar = anade(I::tg_cortar, tr("Cortar"), QKeySequence::Cut, &QsciScintilla::cut);
    m_pActionCopiar = anade(I::tg_copiar, tr("Copiar"), QKeySequence::Copy, &QsciScintilla::copy);
    m_aActionsEscritura.append(anade(I::tg_pegar, tr("Pegar"), QKeySequence::Paste, &QsciScintilla::paste));
    m_pToolBar->addSeparator();
    m_aActionsEscritura.append(anade(I::tg_deshacer, tr("Deshacer"), QKeySequence::Undo, &QsciScintilla::undo));
    m_aActionsEscritura.append(anade(I::tg_rehacer, tr("Rehacer"), QKeySequence::Redo, &QsciScintilla::redo));
}

static int GetZoomDeEditor(QsciScintilla const *pEditor)
{
    return qBound(ZoomMinimoScript, int(pEditor->SendScintilla(QsciScintilla::SCI_GETZOOM)), ZoomMaximoScript);
}

void VCEditScript::AddActionsZoom()
{
    auto *pCombo = new QComboBox;
    for (int n = ZoomMinimoScript; n <= ZoomMaximoScript; n++)
        pCombo->addItem(n < 0 ? tr("Reduce %1").arg(-n) : n > 0 ? tr("Amplia %1").arg(n) : tr("Normal"));
    const auto sigueAlEditor = [this, pCombo] { pCombo->setCurrentIndex(GetZoomDeEditor(m_pEditor) - ZoomMinimoScript); };
    sigueAlEditor();
    connect(m_pEditor, &QsciScintilla::SCN_ZOOM, this, sigueAlEditor);       // also by the editor's own keys and the wheel
    connect(pCombo, qOverload<int>(&QComboBox::currentIndexChanged), this,
            [this](int nIndex) { m_pEditor->zoomTo(nIndex + ZoomMinimoScript); });

    const auto cambia =
        [pCombo](int nPaso) { pCombo->setCurrentIndex(qBound(0, pCombo->currentIndex() + nPaso, pCombo->count() - 1)); };
    m_pToolBar->addSeparator();
    m_pToolBar->addWidget(pCombo);
    AddAction(VCGestorRecursos::tg_ampliar, tr("Ampliar"), QKeySequence::ZoomIn, [cambia](bool) { cambia(1); });
    AddAction(VCGestorRecursos::tg_reducir, tr("Reducir"), QKeySequence::ZoomOut, [cambia](bool) { cambia(-1); });
}

void VCEditScript::ActualizaActions()
{
    for (QAction *pAction : qAsConst(m_aActionsEscritura))
        pAction->setEnabled(EsEditable());
    m_pActionCortar->setEnabled(EsEditable() && m_pEditor->hasSelectedText());
    m_pActionCopiar->setEnabled(m_pEditor->hasSelectedText());
    if (m_pActionDebug)
        m_pActionDebug->setEnabled(EsEditable() && m_pActionDebug->data().toBool());     // data(): true if an object runs this script
}

// --- Configuration -----------------------------------------------------------------------------------------------------

template <typename Valor, typename Aplica>
static void AddOpcionesDeEditor(QMenu *pMenu, std::initializer_list<std::pair<QString, Valor>> opciones, Valor inicial, Aplica aplica)
{
    auto *pGrupo = new QActionGroup(pMenu);
    for (auto const &opcion : opciones) {
        QAction *pAction =
            pGrupo->addAction(pMenu->addAction(opcion.first, pMenu, [aplica, valor = opcion.second] { aplica(valor); }));
        pAction->setCheckable(true);
        pAction->setChecked(opcion.second == inicial);
    }
}

QToolButton *VCEditScript::CreateToolButtonConfig()
{
    using S = QsciScintilla;
    auto *pMenu = new QMenu(this);
    const auto addInterruptor = [this, pMenu](QString const &szTexto, bool bInicial, std::function<void(bool)> const &aplica) {
        QAction *pAction = pMenu->addAction(szTexto);
        pAction->setCheckable(true);
        pAction->setChecked(bInicial);
        connect(pAction, &QAction::toggled, this, aplica);
        aplica(bInicial);
    };
    addInterruptor(tr("Numerar lineas"), true, [this](bool bSet) { m_pEditor->NumeraLineas(bSet); });
    addInterruptor(tr("Espacios visibles"), false,
                   [this](bool bSet) { m_pEditor->setWhitespaceVisibility(bSet ? S::WsVisible : S::WsInvisible); });
    addInterruptor(tr("Auto indentación"), m_bDefaultAutoIndent,
                   [this](bool bSet) { m_pEditor->setAutoIndent(m_bDefaultAutoIndent = bSet); });
    AddOpcionesDeEditor(pMenu->addMenu(tr("Estilo de carpeta")),
                        {{tr("Ninguno"), S::NoFoldStyle}, {tr("Plano"), S::PlainFoldStyle}, {tr("Círculo"), S::CircledFoldStyle},
                         {tr("Caja"), S::BoxedFoldStyle}, {tr("Círculo y árbol"), S::CircledTreeFoldStyle},
                         {tr("Caja y árbol"), S::BoxedTreeFoldStyle}},
                        m_nDefaultFoldStyle, [this](S::FoldStyle eEstilo) { m_pEditor->SetPlegado(eEstilo); });
    AddOpcionesDeEditor(pMenu->addMenu(tr("Fin de línea")),
                        {{tr("Windows (CR+LF)"), S::EolWindows}, {tr("Linux (LF)"), S::EolUnix}, {tr("Mac (CR)"), S::EolMac}},
                        m_nDefaultEolMode, [this](S::EolMode eModo) { m_pEditor->setEolMode(eModo); });
    pMenu->addSeparator();
    pMenu->addAction(tr("Hacer zoom actual por defecto"), this, [this] { m_nDefaultZoom = GetZoomDeEditor(m_pEditor); });

    auto *pBoton = new QToolButton;
    pBoton->setPopupMode(QToolButton::InstantPopup);
    pBoton->setIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::tj_config));
    pBoton->setText(tr("Configuración"));
    pBoton->setToolTip(pBoton->text());
    pBoton->setMenu(pMenu);
    return pBoton;
}

// --- Printing ----------------------------------------------------------------------------------------------------------

void VCEditScript::onPrint()
{
    QsciPrinter impresora(QPrinter::ScreenResolution);
    QPrintDialog dlg(&impresora, this);
    dlg.setWindowTitle(tr("Impresión de documento"));
    if (dlg.exec() == QDialog::Accepted && (!impresora.printRange(m_pEditor) || impresora.printerState() == QPrinter::Error))
        SendMensajeError(tr("No se ha podido imprimir el documento"), VCGestorMensajes::Critico);
}

// QPrinter doesn't report write errors. It therefore writes to a temporary file, which is copied
// to its destination only if it is complete.
void VCEditScript::onExportToPDF()
{
    const QString szNombre = m_pBankFile ? QFileInfo(m_pBankFile->m_szNombre).completeBaseName()
                                         : m_pMapObjeto->GetIdentificador().GetTexto();
    const QString szPath = QFileDialog::getSaveFileName(this, tr("Exportar a pdf"), QStringLiteral("%1.pdf").arg(szNombre),
                                                        tr("PDF Document") + QLatin1String(" (*.pdf)"));
    if (szPath.isEmpty())
        return;
    QTemporaryFile aparte;
    if (aparte.open()) {
        QsciPrinter impresora(QPrinter::HighResolution);
        impresora.setOutputFormat(QPrinter::PdfFormat);
        impresora.setOutputFileName(aparte.fileName());
        impresora.printRange(m_pEditor);
    }
    const QByteArray baPdf = aparte.readAll();
    QString szError;
    if (!baPdf.trimmed().endsWith("%%EOF") || !EscribeFichero(szPath, baPdf, &szError))
        SendMensajeError(tr("No se ha podido escribir el fichero %1: %2").arg(szPath, szError), VCGestorMensajes::Critico);
}
