#include "limitesdecampo.h"
#include "catalogue/dictionary/campo.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjeto.h"
#include "numeros.h"
#include "records/codecscampo.h"
#include "records/vcregistro.h"
#include "shell/editors/vctextedit.h"
#include "shell/editors/vlineedit.h"
#include "textollano.h"
#include "textorico.h"
#include <QApplication>
#include <QInputMethodEvent>
#include <QPlainTextEdit>
#include <QRegularExpression>
#include <QScopedValueRollback>
#include <QTextBoundaryFinder>
#include <QTextEdit>
#include <QValidator>
#include <functional>

bool EsCampoDeValor(VCMapObjeto const *pCampo)
{
    return pCampo && GetTipoCampo(pCampo) >= EMITipoCampo::Numerico && GetTipoCampo(pCampo) <= EMITipoCampo::Booleano;
}

QString MotivoSinSitio(VCMapObjeto const *pCampo, QString const &szTexto)
{
    if (!pCampo || !EsCampoAlfabetico(GetTipoCampo(pCampo)))
        return QString();
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    QString szPerdidos = CaracteresSinSitio(eTipo, szTexto);
    if (szTexto.contains('\n') && (eTipo == EMITipoCampo::Alfa128 || eTipo == EMITipoCampo::Alfa64 || eTipo == EMITipoCampo::Alfa40))
        szPerdidos += QChar(0x21b5);                      // the sign of a line break, which these alphabets don't have
    if (!szPerdidos.isEmpty())
        return QCoreApplication::translate("VCPVControlFormulario", "Este campo no admite: %1").arg(szPerdidos);
    const int nCaben = GetLongitudCampoEnMemoria(pCampo);
    if (szTexto.mid(nCaben).trimmed().isEmpty())          // blanks at the end need no room
        return QString();
    return QCoreApplication::translate("VCPVControlFormulario", "En este campo caben %1 caracteres").arg(nCaben);
}

bool CabeEntero(VCMapObjeto const *pCampo, QString const &szTexto)
{
    double dValor;
    int nDecimales;
    if (GetTipoCampo(pCampo) != EMITipoCampo::Numerico)
        return MotivoSinSitio(pCampo, szTexto).isEmpty();
    return LeeNumero(szTexto, QLocale::c(), dValor, &nDecimales) && nDecimales <= GetDecimalesCampo(pCampo);
}

static std::optional<QString> SiVale(bool bVale, QString const &szContenido) { return bVale ? std::make_optional(szContenido) : std::nullopt; }

// Reads yes or no in Spanish, English or the user's language. Other words that begin alike aren't accepted.
static std::optional<QString> SiNoTecleado(QString const &szTexto)
{
    const auto traducido = [](char const *psz) { return QCoreApplication::translate("VCRegistro", psz).toLower(); };
    if (QStringList {"sí", "yes", "true", "verdadero", "s", "y", "t", "v", "1", "si", traducido("Si")}.contains(szTexto.toLower()))
        return QStringLiteral("1");
    return SiVale(QStringList {"no", "false", "falso", "n", "f", "0", traducido("No")}.contains(szTexto.toLower()), QStringLiteral("0"));
}

std::optional<QString> ContenidoTecleado(VCMapObjeto const *pCampo, QString const &szTexto, QLocale const &locale)
{
    if (!EsCampoDeValor(pCampo))
        return szTexto;
    const QString szEscrito = szTexto.trimmed();
    if (szEscrito.isEmpty())
        return szEscrito;
    const VCDato dato(szEscrito);
    switch (GetTipoCampo(pCampo)) {
    case EMITipoCampo::Numerico: {
        const QString szNumero = NumeroTecleado(szEscrito, locale);
        VCMapObjeto const *pTabla = pCampo->GetObjetoPadre();
        return SiVale(CabeEntero(pCampo, szNumero) && !VCRegistro(pTabla).Desborda(pTabla->LocalizaObjeto(pCampo), VCDato(szNumero)), szNumero);
    }
    case EMITipoCampo::Fecha: return SiVale(dato.GetFecha().isValid(), szEscrito);
    case EMITipoCampo::Hora: return SiVale(dato.GetHora().isValid(), szEscrito);
    case EMITipoCampo::Tiempo: return SiVale(dato.GetTiempo().isValid(), szEscrito);
    default: return SiNoTecleado(szEscrito);
    }
}

// Returns false if the text could mean two different numbers: one if its point is a decimal point, another one in the
// user's format, where the point may separate thousands.
static bool EsUnSoloNumero(QString const &szTexto)
{
    return !szTexto.contains('.') || NumeroTecleado(szTexto) == NumeroTecleado(szTexto, QLocale::c());
}

std::optional<QString> ContenidoDeLinea(VCMapObjeto const *pCampo, QString const &szTexto)
{
    if (!EsCampoDeValor(pCampo) || GetTipoCampo(pCampo) != EMITipoCampo::Numerico)
        return ContenidoTecleado(pCampo, szTexto);
    const int nPunto = szTexto.indexOf('.');
    if (nPunto >= 0 && !szTexto.contains(',') && szTexto.size() - nPunto - 1 <= GetDecimalesCampo(pCampo))
        return ContenidoTecleado(pCampo, szTexto, QLocale::c());
    return EsUnSoloNumero(szTexto) ? ContenidoTecleado(pCampo, szTexto) : std::nullopt;
}

std::optional<QString> ContenidoDeLinea(VCDato variable, QString const &szTexto)
{
    const QString szEscrito = szTexto.trimmed();
    if (szEscrito.isEmpty() || variable.GetTipo() == VCDato::eTexto)
        return szTexto;
    if (variable.GetTipo() == VCDato::eNumero) {
        const QString szNumero = NumeroTecleado(szEscrito);
        return SiVale(!szNumero.isEmpty() && EsUnSoloNumero(szEscrito), szNumero);
    }
    variable.SetValorOnly(VCDato(szEscrito));
    return SiVale(!variable.IsEmpty(), szEscrito);
}

// Combines letters with separate accents. Leaves all else unchanged: normalization would
// replace some Chinese characters by others.
static QString UneAcentos(QString const &szTexto)
{
    QString szUnido;
    QTextBoundaryFinder letras(QTextBoundaryFinder::Grapheme, szTexto);
    for (int nDesde = 0, nHasta; (nHasta = letras.toNextBoundary()) >= 0; nDesde = nHasta) {
        const QString szLetra = szTexto.mid(nDesde, nHasta - nDesde), szUnida = szLetra.normalized(QString::NormalizationForm_C);
        szUnido += szUnida.size() < szLetra.size() ? szUnida : szLetra;
    }
    return szUnido;
}

QString EnUnaLinea(QString szTexto, bool bSenda)
{
    static const QRegularExpression ultimos(QStringLiteral("[\r\n]+$")), saltos(QStringLiteral("[\r\n]+"));
    szTexto.remove(ultimos).replace(saltos, QStringLiteral(" "));
    return bSenda ? szTexto : UneAcentos(szTexto);
}

QString ConSignosDelCampo(VCMapObjeto const *pCampo, QString szTexto)
{
    static const QString signos = QStringLiteral("‘’´“”‑–—…·×");
    static const QStringList llanos = QStringLiteral("' ' ' \" \" - - - ... . x").split(' ');
    for (const QChar c : pCampo ? CaracteresSinSitio(GetTipoCampo(pCampo), szTexto) : QString()) {
        if (signos.contains(c))
            szTexto.replace(c, llanos.at(signos.indexOf(c)));
    }
    return szTexto;
}

void AvisaSinSitio(QWidget *pEditor, QString const &szMotivo) { MuestraMotivo(pEditor, TalCual(szMotivo)); }

namespace {

QString Llano(QLineEdit const *pLinea) { return pLinea->text(); }
template <typename Caja> QString Llano(Caja const *pCaja) { return TextoLlano(pCaja->document()); }
int Seleccionados(QLineEdit const *pLinea) { return pLinea->selectedText().size(); }
template <typename Caja> int Seleccionados(Caja const *pCaja) { return pCaja->textCursor().selectedText().size(); }
int Cursor(QLineEdit const *pLinea) { return pLinea->cursorPosition(); }
template <typename Caja> int Cursor(Caja const *pCaja) { return pCaja->textCursor().position(); }

// Returns where the texts differ: the start in both, the end in szTexto, and the end in szAhora.
std::tuple<int, int, int> Diferencia(QString const &szAhora, QString const &szTexto)
{
    const int nComunes = qMin(szTexto.size(), szAhora.size());
    const int nDelante = int(std::mismatch(szTexto.begin(), szTexto.begin() + nComunes, szAhora.begin()).first - szTexto.begin());
    const int nDetras = int(std::mismatch(szTexto.rbegin(), szTexto.rbegin() + nComunes - nDelante, szAhora.rbegin()).first - szTexto.rbegin());
    return {nDelante, szTexto.size() - nDetras, szAhora.size() - nDetras};
}

// An input method deletes the selection at the first key, and commits the word later. If the field can't store the word,
// this class discards it and restores the deleted text.
template <typename Editor> class VigiaDeComposicion : public QObject
{
public:
    using Motivo = std::function<QString(QString const &szTexto)>;
    VigiaDeComposicion(Editor *pEditor, Motivo const &motivo) : QObject(pEditor), m_pEditor(pEditor), m_motivo(motivo)
    {
        pEditor->installEventFilter(this);
    }

    bool eventFilter(QObject *, QEvent *pEvento) override
    {
        if (pEvento->type() != QEvent::InputMethod)
            return false;
        const QString szPalabra = static_cast<QInputMethodEvent *>(pEvento)->commitString();
        if (szPalabra.isEmpty()) {
            if (Seleccionados(m_pEditor))
                m_quedan = Llano(m_pEditor).size() - Seleccionados(m_pEditor);
            return false;
        }
        const bool bFaltaSeleccion = std::exchange(m_quedan, std::nullopt) == Llano(m_pEditor).size();
        const QString szMotivo = m_motivo(Llano(m_pEditor).insert(Cursor(m_pEditor), szPalabra));
        if (!bFaltaSeleccion || szMotivo.isEmpty())
            return false;
        QInputMethodEvent nada;
        QCoreApplication::sendEvent(m_pEditor, &nada);
        m_pEditor->undo();
        AvisaSinSitio(m_pEditor, szMotivo);
        return true;
    }

private:
    Editor *const m_pEditor;
    const Motivo m_motivo;
    std::optional<int> m_quedan;                          // length of the text without the deleted selection
};

// Validator for lines. If it refuses a change, Qt undoes the change and restores the replaced selection.
class ValidadorDeCampo : public QValidator
{
public:
    ValidadorDeCampo(QLineEdit *pLinea, VCMapObjeto const *pCampo, bool bSenda)
        : QValidator(pLinea), m_pLinea(pLinea), m_pCampo(pCampo), m_bSenda(bSenda)
    {
    }

    QString GetMotivo(QString const &szTexto) const { return MotivoSinSitio(m_pCampo, Tomado(szTexto)); }

    State validate(QString &szTexto, int &nPos) const override
    {
        if (!m_pLinea->isUndoAvailable())
            m_bDireccion = szTexto.startsWith("file:///");
        if (!GetMotivo(m_pLinea->text()).isEmpty())       // szTexto also has the blanks of an input mask
            return Invalid;
        if (!m_pLinea->inputMask().isEmpty())
            return Acceptable;
        const int nDetras = szTexto.size() - nPos;
        szTexto = Tomado(szTexto);
        nPos = qMax(0, szTexto.size() - nDetras);
        if (szTexto == m_pLinea->text() || !m_pLinea->isUndoAvailable())
            return Acceptable;
        // If only szTexto changed, Qt would lose the undo history. So this undoes the last step and inserts the converted
        // text instead. Characters that were selected count as changed, so that undo selects them again.
        QSignalBlocker callada(m_pLinea);
        m_pLinea->undo();
        const int nElegidos = m_pLinea->selectedText().size();
        const QString szAntes = m_pLinea->text().replace(qMax(0, m_pLinea->selectionStart()), nElegidos, QString(nElegidos, QChar()));
        const auto [nDesde, nHasta, nHastaAhora] = Diferencia(szAntes, szTexto);
        m_pLinea->setSelection(nDesde, nHastaAhora - nDesde);
        callada.unblock();
        m_pLinea->insert(szTexto.mid(nDesde, nHasta - nDesde));
        m_bDireccion = false;
        szTexto = m_pLinea->text();                       // a slot may have changed the text
        nPos = qMin(nPos, szTexto.size());
        return Acceptable;
    }

private:
    // Returns the text as the line accepts it. A text that the program has set is only converted to one line. In lines for
    // paths, the address of a pasted file is converted to its path, which replaces the whole text.
    QString Tomado(QString const &szTexto) const
    {
        const QString szUna = EnUnaLinea(szTexto, m_bSenda);
        if (!m_pLinea->isUndoAvailable() || !m_pLinea->inputMask().isEmpty())
            return szUna;
        if (!m_bSenda)
            return ConSignosDelCampo(m_pCampo, szUna);
        const int nCursor = m_pLinea->cursorPosition(), nFichero = szTexto.lastIndexOf("file:///", nCursor - 1);
        const int nLargo = m_bDireccion && szTexto.lastIndexOf("file:///") == 0 ? -1 : nCursor - nFichero;
        return nFichero < 0 ? szUna : QUrl(EnUnaLinea(szTexto.mid(nFichero, nLargo), true)).toLocalFile();
    }

    QLineEdit *const m_pLinea;
    VCMapObjeto const *const m_pCampo;
    const bool m_bSenda;
    // True: the program has set the text, which begins with the address of a file. If the user corrects it, the whole text
    // is converted, not only the part before the cursor.
    mutable bool m_bDireccion = false;
};

// Returns the text that would be stored.
QString Guardado(QPlainTextEdit const *pCaja) { return Llano(pCaja); }
QString Guardado(QTextEdit const *pCaja) { return pCaja->acceptRichText() && !pCaja->document()->isEmpty() ? pCaja->toHtml() : Llano(pCaja); }

// For text boxes, which have no validator: undoes changes that the field can't store.
template <typename Caja> class LimiteDeCaja : public QObject
{
public:
    LimiteDeCaja(Caja *pCaja, VCMapObjeto const *pCampo)
        : QObject(pCaja), m_pCaja(pCaja), m_pDocumento(pCaja->document()), m_pCampo(pCampo), m_szAntes(Llano(pCaja))
    {
        QObject::connect(m_pDocumento, &QTextDocument::contentsChanged, this, [this] {
            Revisa();
            m_szAntes = Llano(m_pCaja);
        });
        new VigiaDeComposicion<Caja>(
            pCaja, [pCampo](QString const &szTexto) { return MotivoSinSitio(pCampo, ConSignosDelCampo(pCampo, UneAcentos(szTexto))); });
    }

private:
    void Revisa()
    {
        if (m_bRevisando || !m_pDocumento->isUndoAvailable())
            return;                                       // text that the program sets isn't checked
        const QScopedValueRollback<bool> revisando(m_bRevisando, true);
        const QString szAntes = m_szAntes, szEscrito = Llano(m_pCaja), szUnido = ConSignosDelCampo(m_pCampo, UneAcentos(szEscrito));
        if (szUnido != szEscrito)
            Pon(szUnido);
        const QString szMotivo = MotivoSinSitio(m_pCampo, Guardado(m_pCaja));
        if (szMotivo.isEmpty() || !MotivoSinSitio(m_pCampo, szAntes).isEmpty())
            return;
        const auto [nDesde, nHasta, nHastaAhora] = Diferencia(Llano(m_pCaja), szAntes);
        Pon(szAntes);
        QTextCursor cursor(m_pDocumento);
        cursor.setPosition(nDesde);
        cursor.setPosition(nHasta, QTextCursor::KeepAnchor);                 // selects the replaced text again
        m_pCaja->setTextCursor(cursor);
        AvisaSinSitio(m_pCaja, szMotivo);
    }

    // Replaces the last undo step by this text, so that undo doesn't bring back the text that the user has entered.
    void Pon(QString const &szTexto)
    {
        const int nDetras = Llano(m_pCaja).size() - Cursor(m_pCaja);
        m_pDocumento->undo();
        const auto [nDesde, nHasta, nHastaAhora] = Diferencia(Llano(m_pCaja), szTexto);
        QTextCursor cursor(m_pDocumento);
        cursor.setPosition(nDesde);
        cursor.setPosition(nHastaAhora, QTextCursor::KeepAnchor);
        cursor.insertText(szTexto.mid(nDesde, nHasta - nDesde));
        cursor.setPosition(szTexto.size() - nDetras);
        m_pCaja->setTextCursor(cursor);
    }

    Caja *const m_pCaja;
    QTextDocument *const m_pDocumento;
    VCMapObjeto const *const m_pCampo;
    QString m_szAntes;                                    // text before the current change
    bool m_bRevisando = false;
};

bool TieneLimites(VCMapObjeto const *pCampo) { return pCampo && EsCampoAlfabetico(GetTipoCampo(pCampo)); }

}

void PonLimitesDeCampo(QLineEdit *pLinea, VCMapObjeto const *pCampo, bool bSenda)
{
    auto *pPropia = qobject_cast<VLineEdit *>(pLinea);
    if (pPropia && EsCampoDeValor(pCampo))
        pPropia->SetLectura([pCampo](QString const &szTexto) { return ContenidoDeLinea(pCampo, szTexto); });
    if (!TieneLimites(pCampo) && !bSenda)
        return;
    if (pPropia && TieneLimites(pCampo))
        pPropia->SetCaben(GetLongitudCampoEnMemoria(pCampo));
    auto *pValidador = new ValidadorDeCampo(pLinea, pCampo, bSenda);
    pLinea->setValidator(pValidador);
    QObject::connect(pLinea, &QLineEdit::inputRejected, pValidador, [=] { AvisaSinSitio(pLinea, pValidador->GetMotivo(pLinea->text())); });
    new VigiaDeComposicion<QLineEdit>(pLinea, [pValidador](QString const &szTexto) { return pValidador->GetMotivo(szTexto); });
}

void PonLimitesDeCampo(QTextEdit *pCaja, VCMapObjeto const *pCampo)
{
    auto *pPropia = qobject_cast<VCTextEdit *>(pCaja);
    if (pPropia && EsCampoDeValor(pCampo))
        pPropia->SetLectura([pCampo](QString const &szTexto) { return ContenidoDeLinea(pCampo, szTexto); });
    if (TieneLimites(pCampo))
        new LimiteDeCaja<QTextEdit>(pCaja, pCampo);
}

void PonLimitesDeCampo(QPlainTextEdit *pCaja, VCMapObjeto const *pCampo)
{
    if (TieneLimites(pCampo))
        new LimiteDeCaja<QPlainTextEdit>(pCaja, pCampo);
}
