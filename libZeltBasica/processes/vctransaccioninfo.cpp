/*
 * Holds the data of one transaction, turns its state number into a translated text or an icon
 * path, and streams it in binary form. SetInfo() or LoadBinary() fills the fields. SaveBinary()
 * writes a version byte and then the fields in the order in which LoadBinary() reads them, so the
 * two must change together.
 */
#include "vctransaccioninfo.h"
#include "flujo.h"
#include <QCoreApplication>

// Indexed by EEstado, so the order must match: eAbortada is 3 and finds "Abortada". The texts are
// only marked here; GetDescripcionEstado() translates them at each call.
static constexpr struct { char const *szTexto, *szIcono; } aEstados[] = {
    {QT_TRANSLATE_NOOP("QObject", "Normal (en curso)"), "gt_normal"},
    {QT_TRANSLATE_NOOP("QObject", "Reiniciada (en curso)"), "gt_reiniciada"},
    {QT_TRANSLATE_NOOP("QObject", "Finalizada OK"), "gt_terminadaok"},
    {QT_TRANSLATE_NOOP("QObject", "Abortada"), "gt_abortada"},
    {QT_TRANSLATE_NOOP("QObject", "Deshaciendo"), "gt_deshaciendo"},
};

void VCTransaccionInfo::SetInfo(unsigned int nNumero, QString const &szTexto1, QString const &szTexto2, QDateTime const &dtFecha1,
                                QDateTime const &dtFecha2, unsigned char nEstado, unsigned int nValor)
{
    m_nNumero = nNumero;
    m_szTexto1 = szTexto1;
    m_szTexto2 = szTexto2;
    m_dtFecha1 = dtFecha1;
    m_dtFecha2 = dtFecha2;
    m_nEstado = nEstado;
    m_nValor = nValor;
}

QString VCTransaccionInfo::GetDescripcionEstado(unsigned char nEstado)
{
    return nEstado < std::size(aEstados) ? QCoreApplication::translate("QObject", aEstados[nEstado].szTexto) : QString();
}

void VCTransaccionInfo::GetMimeSourceIcos(unsigned char nEstado, QString &szIcono)
{
    // An unknown state gets the icon of state 0: 7 gives :/Resources/gt_normal.png.
    szIcono = QStringLiteral(":/Resources/%1.png").arg(QLatin1String(aEstados[nEstado < std::size(aEstados) ? nEstado : 0].szIcono));
}

bool VCTransaccionInfo::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    flujo >> nVersion;
    // With another version nothing more is read, and the fields keep their values.
    if (nVersion != 0)
        return false;
    flujo >> m_nNumero >> m_szTexto1 >> m_szTexto2;
    LeeTiempo(flujo, m_dtFecha1);
    LeeTiempo(flujo, m_dtFecha2);
    flujo >> m_nEstado >> m_nValor;
    return flujo.status() == QDataStream::Ok;
}

void VCTransaccionInfo::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(0) << m_nNumero << m_szTexto1 << m_szTexto2 << m_dtFecha1 << m_dtFecha2 << m_nEstado << m_nValor;
}
