#pragma once
#include <QString>

// Splits the text of a formula into words. All offsets refer to the stored text, so that renaming can replace
// single names and leave the rest unchanged.
class VCLexicoFormula
{
public:
    enum EPalabra : quint8 {
        eFin,
        eTexto,                  // "…"
        eNombre,                 // number, system variable or local variable: see ClaseNombre()
        eLlamada,                // name before "(": a built-in function
        eCampo,                  // #
        eCampoExtension,         // ##
        eVariableGlobal,         // $
        eConstante,              // ~
        eVariableLocal,          // @
        eFuncion,                // fun:
        eLibreria,               // dll:
        eRemota,                 // rfc:
        eAbre,                   // (
        eDelimitador
    };

    struct Palabra
    {
        EPalabra ePalabra = eFin;
        bool bRota = false;      // malformed: a stray quote or "(", or no closing quote
        bool bLlama = false;     // only for fun:, dll: and rfc:: a "(" follows the name
        int nInicio = 0;         // offset of the word, including a marker such as "#"
        int nNombre = 0;         // offset of the name after the marker; blanks may precede it
        int nFin = 0;            // end, exclusive; the "(" of a call is a word of its own
        ushort cDelimitador = 0;
    };

    enum EClaseNombre { eNumero, eHexadecimal, eBinario, eSistema, eLocal, eDesconocido };

    explicit VCLexicoFormula(QString const &szTexto) : m_szTexto(szTexto), m_p(szTexto.constData()), m_nLargo(szTexto.size()) {}

    Palabra Siguiente();
    bool FaltaComilla() const { return m_bFaltaComilla; }            // valid once all words have been read
    QStringRef Nombre(Palabra const &palabra) const { return Recorta(palabra.nNombre, palabra.nFin); }
    QStringRef Recorta(int nInicio, int nFin) const;                 // a part of the text, without blanks at both ends
    QString SimboloDesconocido(Palabra const &palabra) const;        // the invalid part of the text, for the error message

    static bool EsBlanco(QChar c) { return c == QLatin1Char(' ') || (c.unicode() >= 9 && c.unicode() <= 13 && c.unicode() != 12); }
    static bool EsDelimitador(QChar c);
    static bool EsIdentificador(QStringRef const &sz);               // A to Z, Ç, Ñ, digits and _
    static bool EsReferencia(QStringRef const &sz);                  // [box@]identifier
    static EClaseNombre ClaseNombre(QStringRef const &sz);

private:
    int Corrida(int n, bool &bRota, bool bHastaAbre) const;

    QString m_szTexto;
    QChar const *m_p;
    int m_nLargo;
    int m_n = 0;
    bool m_bFaltaComilla = false;
};

// Names of the system variables, in the order of VCCalculador::EVariableSistema. The last element is null.
extern char const *const _aszIDVariablesSistema[11];
int BuscaVariableSistema(QStringRef const &sz);                      // returns the index; -1 if there is none
