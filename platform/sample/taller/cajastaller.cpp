/*
 * Creates the data box and the application box, fills them step by step, and writes them to a
 * folder. The registry behind GetEstibador() connects the two halves: CreaCajasTaller() creates
 * its boxes there, and GuardaCajas() saves whatever boxes it finds there, so it must be called
 * afterwards.
 */
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "cajastaller.h"
#include "ficheros.h"
#include "flujo.h"
#include "piezas/carpetas.h"
#include "piezas/piezas.h"
#include <QDateTime>
#include <QDir>

// The identifier also becomes the name of the file in GuardaCajas(). Only pszNombre is read as
// UTF-8, so accents belong there and not in the other two.
void Bautiza(VCMapCaja *pCaja, char const *pszID, char const *pszAlias, char const *pszNombre)
{
    pCaja->m_szID = pCaja->m_bankDir.m_szNombre = QString::fromLatin1(pszID);
    pCaja->m_szAlias = QString::fromLatin1(pszAlias);
    pCaja->m_szNombre = QString::fromUtf8(pszNombre);
    pCaja->m_szVersion = QStringLiteral("1.0");
    pCaja->m_aIdiomas = {QLocale(QLocale::Spanish, QLocale::Spain), QLocale(QLocale::English, QLocale::UnitedKingdom)};
}

// The four lists are parallel: one index describes one box. Identifier, name and version are
// copied as they are now, so Bautiza() must have been called for pHeredada. Duplicates aren't
// checked.
void Hereda(VCMapCaja *pCaja, VCMapCaja *pHeredada)
{
    pCaja->m_aIDCajasHeredadas.append(pHeredada->m_szID);
    pCaja->m_aNombresCajasHeredadas.append(pHeredada->m_szNombre);
    pCaja->m_aVersionesCajasHeredadas.append(pHeredada->m_szVersion);
    pCaja->m_aCajasHeredadas.append(pHeredada);
}

VCCajasTaller CreaCajasTaller()
{
    const VCCajasTaller cajas {GetEstibador()->NewCajaDatos(), GetEstibador()->NewCajaAplicacion()};
    Bautiza(cajas.pDatos, "tallerdat.kcd", "TALLERDAT", "Taller, datos");
    Bautiza(cajas.pAplicacion, "taller.kca", "TALLER", "Taller");
    Hereda(cajas.pAplicacion, cajas.pDatos);

    // Tables come first, because the later steps refer to them and their fields.
    CreaTablas(cajas.pDatos);
    CreaFormularios(cajas.pAplicacion);
    CreaBusquedasYListas(cajas.pAplicacion);
    CreaProcesos(cajas.pAplicacion);
    CreaInformes(cajas.pAplicacion);
    CreaAcciones(cajas.pAplicacion);
    // Runs last, because it completes names of objects that already exist.
    PonIngles(cajas.pDatos);
    PonIngles(cajas.pAplicacion);
    return cajas;
}

// Stops at the first failure and returns false with szError set. Files written before that stay in
// the folder.
bool GuardaCajas(QString const &szCarpeta, QString &szError)
{
    if (!QDir().mkpath(szCarpeta)) {
        szError = szCarpeta;
        return false;
    }
    // The history number counts seconds since the start of 2020, so a box saved a day later gets a
    // number higher by 86400. It's set before SaveBinary(), as is the date.
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        OrdenaEnCarpetas(pCaja);
        // Clients keep copies of boxes. These values show them that the box is new.
        pCaja->m_nHistoria = qint32(QDateTime(QDate(2020, 1, 1), QTime(0, 0)).secsTo(QDateTime::currentDateTime()));
        pCaja->m_dtGuardada = QDateTime::currentDateTime();
        QByteArray baImagen;
        VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
        pCaja->SaveBinary(flujo);
        if (!EscribeFichero(szCarpeta + QLatin1Char('/') + pCaja->m_szID, baImagen, &szError))
            return false;
    }
    // The key of an attachment is its file name. The loop compares iterators from separate calls,
    // so GetAdjuntos() must return the same container each time.
    for (auto it = GetAdjuntos().cbegin(); it != GetAdjuntos().cend(); ++it) {
        if (!EscribeFichero(szCarpeta + QLatin1Char('/') + it.key(), it.value(), &szError))
            return false;
    }
    return true;
}
