/*
 * Checks names for files and folders, and repairs them, by the same rules. EsNombrePathValido
 * reports the first rule that a name breaks, while ValidaNombrePath replaces what is not allowed.
 * Both use the three expressions below and SinAcento.
 */
#include "nombrepath.h"
#include "palabras.h"
#include <QCoreApplication>
#include <QRegularExpression>

static QRegularExpression const &Especiales()
{
    static const QRegularExpression expresion(QStringLiteral("[<>:\"/\\\\|?*\\x01-\\x1F]"));
    return expresion;
}

static QRegularExpression const &ReservadoEntero()
{
    // The star also accepts repeated words and the empty text, so both callers deal with an empty
    // name first.
    static const QRegularExpression expresion(QStringLiteral("^(CON|PRN|AUX|CLOCK\\$|NUL|COM[1-9]|LPT[1-9])*$"),
                                              QRegularExpression::CaseInsensitiveOption);
    return expresion;
}

static QRegularExpression const &ReservadoAlPrincipio()
{
    // Needs no end of name: "COM1.txt" and "COM1datos" match by their first four characters, but
    // "CONTACTO" doesn't match, as CON needs a dot after it.
    static const QRegularExpression expresion(QStringLiteral("^(CON[.]|PRN[.]|AUX[.]|NUL[.]|COM[1-9,.]|LPT[1-9,.])"),
                                              QRegularExpression::CaseInsensitiveOption);
    return expresion;
}

// Removes the accents of Latin-1 vowels, except those of Ã, Å and Õ.
static QChar SinAcento(QChar c)
{
    // Characters beyond Latin-1 have no toLatin1() value and are kept.
    return c.unicode() > 0xFF ? c : QLatin1Char(QuitarAcentos(c.toLatin1()));
}

bool EsNombrePathValido(QString const &szNombre, QString *pszMensaje)
{
    char const *pszError = nullptr;
    const QString szBordes = QStringLiteral(".- ");
    // This test must come first, because at(0) below needs a character.
    if (szNombre.isEmpty())
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido", "El nombre no puede estar vacío");
    else if (szBordes.contains(szNombre.at(0)) || szNombre.endsWith(QLatin1Char(' ')) || szNombre.endsWith(QLatin1Char('.')))
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido",
                                     "El nombre no puede contener los caracteres .,-,' ' al principio ni .,' ' al final");
    else if (szNombre.contains(Especiales()))
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido", "El nombre no puede contener caracteres especiales (<>:\"/\\|?]*)");
    else if (std::any_of(szNombre.begin(), szNombre.end(), [](QChar c) { return c != SinAcento(c); }))
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido", "El nombre no puede contener acentos");
    else if (szNombre.contains(ReservadoEntero()) || szNombre.contains(ReservadoAlPrincipio()))
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido", "El nombre esta reservado(CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9]))");
    // pszMensaje may be null, and stays unchanged if the name is valid.
    if (pszError && pszMensaje)
        *pszMensaje = QCoreApplication::translate("EsNombrePathValido", pszError);
    return !pszError;
}

// An empty or blank name ends up empty. cReemplazo must itself be allowed at both ends of a name,
// as the result isn't checked again.
void ValidaNombrePath(QString &szNombre, QChar cReemplazo)
{
    szNombre = szNombre.trimmed();
    if (szNombre.isEmpty())
        return;
    if (szNombre.startsWith(QLatin1Char('.')) || szNombre.startsWith(QLatin1Char('-')))
        szNombre[0] = cReemplazo;
    if (szNombre.endsWith(QLatin1Char('.')))
        szNombre[szNombre.length() - 1] = cReemplazo;
    szNombre.replace(Especiales(), cReemplazo);
    for (QChar &c : szNombre)
        c = SinAcento(c);
    // With '_' as replacement, "CON" becomes "_" here. The next line turns "CON.txt" into "_txt",
    // since the dot is part of the match, and "COM1.txt" into "_.txt".
    szNombre.replace(ReservadoEntero(), cReemplazo);
    szNombre.replace(ReservadoAlPrincipio(), cReemplazo);
}
