#include "vceditorcodigo.h"
#include "browse/filebank/vcbankdirselectfiledialog.h"
#include "model/vcgestormensajes.h"
#include "tinta.h"
#include <QCoreApplication>
#include <QDir>
#include <QFontDatabase>
#include <QKeyEvent>
#include <QRegularExpression>
#include <Qsci/qsciapis.h>
#include <Qsci/qscilexercss.h>
#include <Qsci/qscilexerjavascript.h>
#include <Qsci/qscilexerxml.h>

namespace {
// Offers the members of a class or object behind its name. QsciAPIs alone ignores that
// name from the member's first letter on.
class ApisDeCodigo : public QsciAPIs
{
public:
    using QsciAPIs::QsciAPIs;

    void updateAutoCompletionList(QStringList const &contexto, QStringList &lista) override
    {
        QStringList dueno = contexto, miembros;
        if (contexto.size() > 1 && !contexto.last().isEmpty()) {
            dueno.last().clear();
            QsciAPIs::updateAutoCompletionList(dueno, miembros);
        }
        const QStringList quedan = miembros.filter(QRegularExpression(QLatin1Char('^') + QRegularExpression::escape(contexto.last())));
        if (quedan.isEmpty())
            QsciAPIs::updateAutoCompletionList(contexto, lista);
        else
            lista += quedan;
    }
};
}

VCEditorCodigo::VCEditorCodigo(QString const &szExtension, QWidget *pParent, bool bFormula) : QsciScintilla(pParent)
{
    setFrameShape(QFrame::NoFrame);
    CreaLexer(szExtension, bFormula);
    setUtf8(true);
    setTabWidth(4);
    setEolMode(VCAjustesEditorCodigo::m_nDefaultEolMode);
    setAutoIndent(VCAjustesEditorCodigo::m_bDefaultAutoIndent);
    setBraceMatching(SloppyBraceMatch);
    setMatchedBraceForegroundColor(Qt::red);
    setAutoCompletionSource(AcsAll);
    setAutoCompletionThreshold(1);
    zoomTo(VCAjustesEditorCodigo::m_nDefaultZoom);
    SetPlegado(VCAjustesEditorCodigo::m_nDefaultFoldStyle);
    setSelectionBackgroundColor(QColor(80, 160, 255));
    setSelectionForegroundColor(Qt::white);
    setCaretForegroundColor(TintaLegible(Qt::black));
    setScrollWidth(1);                                       // shows the scroll bar only if a line needs it
    setScrollWidthTracking(true);
    setMarginsBackgroundColor(palette().color(QPalette::Window));
    setMarginsForegroundColor(palette().color(QPalette::Disabled, QPalette::Text));
}

// The thread that prepares the completion can't be stopped safely. Its data therefore
// outlives the editor until the thread has ended.
VCEditorCodigo::~VCEditorCodigo()
{
    if (!m_pEnPreparacion)
        return;
    QsciLexer *pLexer = m_pEnPreparacion->lexer();
    pLexer->setParent(nullptr);
    connect(m_pEnPreparacion, &QsciAPIs::apiPreparationFinished, pLexer, &QObject::deleteLater);
}

template <typename Lexer>
static QsciLexer *NuevoLexerDeCodigo(QObject *pParent)
{
    return new Lexer(pParent);
}

// Returns an installed fixed-pitch font by its own name, if there is one. Under a Chinese locale the substitute for a
// missing font is proportional, and Scintilla would measure with one font and draw with another.
static QFont GetFuenteDeCodigo()
{
    QFont fuente(QStringLiteral("Courier New"), 10);
    fuente.setStyleHint(QFont::Monospace);
    const QFontDatabase instaladas;
    const QStringList aszFamilias = QStringList(QFontInfo(fuente).family()) + instaladas.families(QFontDatabase::Latin);
    for (QString const &szFamilia : aszFamilias) {
        if (instaladas.isFixedPitch(szFamilia)) {
            fuente.setFamily(szFamilia);
            break;
        }
    }
    return fuente;
}

void VCEditorCodigo::CreaLexer(QString const &szExtension, bool bFormula)
{
    static constexpr std::pair<char const *, QsciLexer *(*)(QObject *)> aLexers[] = {
        {"js", NuevoLexerDeCodigo<QsciLexerJavaScript>}, {"qml", NuevoLexerDeCodigo<QsciLexerJavaScript>},
        {"xml", NuevoLexerDeCodigo<QsciLexerXML>}, {"svg", NuevoLexerDeCodigo<QsciLexerXML>},
        {"htm", NuevoLexerDeCodigo<QsciLexerHTML>}, {"html", NuevoLexerDeCodigo<QsciLexerHTML>},
        {"css", NuevoLexerDeCodigo<QsciLexerCSS>},
    };
    const QFont fuente = GetFuenteDeCodigo();
    setFont(fuente);
    for (auto const &[pszExtension, nuevo] : aLexers) {
        if (szExtension == QLatin1String(pszExtension)) {
            QsciLexer *pLexer = nuevo(this);
            pLexer->setDefaultFont(fuente);
            pLexer->setFont(fuente);
            for (int nEstilo = 0; nEstilo <= STYLE_MAX; nEstilo++)
                pLexer->setColor(TintaLegible(pLexer->color(nEstilo), pLexer->paper(nEstilo)), nEstilo);
            CargaApis(pLexer, szExtension, bFormula);
            setLexer(pLexer);
        }
    }
    setMarginsFont(fuente);
}

// Decides which entries are offered. Scripts and formulas have theApp. Of the other global objects, formulas have only
// theRegister, and scripts have all but theRegister.
static bool TieneObjeto(QByteArray const &baEntrada, bool bFormula)
{
    return !baEntrada.startsWith("the") || baEntrada.startsWith("theApp::") || baEntrada.startsWith("theRegister::") == bFormula;
}

void VCEditorCodigo::CargaApis(QsciLexer *pLexer, QString const &szExtension, bool bFormula)
{
    auto *pApis = new ApisDeCodigo(pLexer);
    QFile propias(QStringLiteral(":/Resources/%1.api").arg(szExtension));    // exists for few extensions
    const QByteArrayList entradas = propias.open(QIODevice::ReadOnly) ? propias.readAll().trimmed().split('\n') : QByteArrayList();
    for (QByteArray const &baEntrada : entradas) {
        if (TieneObjeto(baEntrada, bFormula))
            pApis->add(QString::fromLatin1(baEntrada));
    }
    const QDir carpeta(QCoreApplication::applicationDirPath() + QLatin1String("/SourceApis/") + szExtension);
    for (QString const &szFichero : carpeta.entryList({QStringLiteral("*.api")}, QDir::Files, QDir::Unsorted)) {
        if (!pApis->load(carpeta.filePath(szFichero)))
            SendMensajeError(tr("No se ha podido cargar el fichero de api: %1").arg(szFichero), VCGestorMensajes::Aviso);
    }
    m_pEnPreparacion = pApis;
    connect(pApis, &QsciAPIs::apiPreparationFinished, this, [this] { m_pEnPreparacion = nullptr; });
    pApis->prepare();
}

void VCEditorCodigo::SetPlegado(FoldStyle eEstilo)
{
    setFolding(eEstilo, 2);
    setFoldMarginColors(palette().color(QPalette::Window), palette().color(QPalette::Window));
    for (unsigned long nMarca = SC_MARKNUM_FOLDEREND; nMarca <= SC_MARKNUM_FOLDEROPEN; nMarca++)
        SendScintilla(SCI_MARKERSETBACK, nMarca, palette().color(QPalette::Mid));
}

void VCEditorCodigo::NumeraLineas(bool bSet)
{
    setMarginLineNumbers(1, bSet);
    if (bSet)
        setMarginWidth(1, QStringLiteral("10000"));
    else
        setMarginWidth(1, 0);
}

void VCEditorCodigo::InsertaEnCursor(QString const &szTexto)
{
    if (isReadOnly())                                        // insert() ignores this flag
        return;
    const long nPosicion = SendScintilla(SCI_GETCURRENTPOS);
    insert(szTexto);
    SendScintilla(SCI_GOTOPOS, nPosicion + szTexto.toUtf8().size());
}

void VCEditorCodigo::InsertaInclude(VCBankDirSelectFileDialog const &aceptado)
{
    const QString szProyecto = aceptado.GetDescripcionProjectItemSelect();
    const QString szComentario = szProyecto.isEmpty() ? QString() : QLatin1String("\t// ") + szProyecto;
    setCursorPosition(0, 0);
    InsertaEnCursor(QStringLiteral("#include \"%1\"%2\n").arg(aceptado.GetPathItemSelect(), szComentario));
}

// Leaves Escape to the editor's window if there is no list or call tip to close.
void VCEditorCodigo::keyPressEvent(QKeyEvent *pEvent)
{
    if (pEvent->key() == Qt::Key_Escape && !isListActive() && !isCallTipActive())
        pEvent->ignore();
    else
        QsciScintilla::keyPressEvent(pEvent);
}
