#pragma once
#include <QString>

// Cuts the text of a formula into its words. Places refer to the stored text, so that renames can leave the rest alone.
class VCLexicoFormula
{
public:
    enum EPalabra : quint8 {
        eFin,
        eTexto,                  // "…"
        eNombre,                 // a number, a system or a local variable: see ClaseNombre
        eLlamada,                // a name before "(": a built-in function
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
        bool bRota = false;      // holds a quote or a "(" where none may be, or lacks its closing quote
        bool bLlama = false;     // fun:, dll:, rfc:: a "(" follows the name
        int nInicio = 0;         // with its marker
        int nNombre = 0;         // after it, blanks included
        int nFin = 0;            // after the last character; a "(" that follows is not part of it
        ushort cDelimitador = 0;
    };

    enum EClaseNombre { eNumero, eHexadecimal, eBinario, eSistema, eLocal, eDesconocido };

    explicit VCLexicoFormula(QString const &szTexto) : m_szTexto(szTexto), m_p(szTexto.constData()), m_nLargo(szTexto.size()) {}

    Palabra Siguiente();
    bool FaltaComilla() const { return m_bFaltaComilla; }            // known once the text has been read past it
    QStringRef Nombre(Palabra const &palabra) const { return Recorta(palabra.nNombre, palabra.nFin); }
    QStringRef Recorta(int nInicio, int nFin) const;                 // without blanks at both ends
    QString SimboloDesconocido(Palabra const &palabra) const;        // the part of the text at fault, for its message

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

// The system variables, by their numbers; null after the last one.
extern char const *const _aszIDVariablesSistema[11];
int BuscaVariableSistema(QStringRef const &sz);                      // -1 when there is none
