#include "vcrundispositivoserie.h"
#include "model/vcmapobjeto.h"
#include "vcgestordispositivosserie.h"
#include <QDataStream>
#include <QSettings>
#include <QTextCodec>

VCRunDispositivoSerie::VCRunDispositivoSerie(VCMapObjeto const *pObjeto)
    : m_idObjeto(pObjeto ? pObjeto->GetFullID() : VCIdentificadorRef())
{
}

void VCRunDispositivoSerie::InitBasico()
{
    m_ajustes = VCAjustesSerie();
    m_pCodec = nullptr;
}

// --- Settings ----------------------------------------------------------------------------------------------------------

void VCRunDispositivoSerie::SaveBinary(QDataStream &flujo) const
{
    VCAjustesSerie const &a = m_ajustes;
    flujo << m_idObjeto << a.szPuerto << a.nBaudRate << a.nDataBits << a.nParity << a.nStopBits << a.nFlowControl << a.nSegundos
          << a.nMilisegundos;
}

bool VCRunDispositivoSerie::LoadBinary(QDataStream &flujo)
{
    VCIdentificadorRef idObjeto;
    VCAjustesSerie a;
    flujo >> idObjeto >> a.szPuerto >> a.nBaudRate >> a.nDataBits >> a.nParity >> a.nStopBits >> a.nFlowControl >> a.nSegundos
          >> a.nMilisegundos;
    if (flujo.status() != QDataStream::Ok)
        return false;
    m_ajustes = a;
    return true;
}

QString VCRunDispositivoSerie::getStringConfig() const
{
    VCAjustesSerie const &a = m_ajustes;
    QStringList partes {a.szPuerto};
    for (const qint8 nCodigo : {a.nBaudRate, a.nDataBits, a.nParity, a.nStopBits, a.nFlowControl})
        partes.append(QString::number(quint8(nCodigo)));
    return (partes << QString::number(a.nSegundos) << QString::number(a.nMilisegundos)).join(QLatin1Char(','));
}

void VCRunDispositivoSerie::setStringConfig(QString const &szConfiguracion)
{
    const QStringList partes = szConfiguracion.split(QLatin1Char(','));
    const auto numero = [&partes](int n) { return partes.value(n).toUInt(); };
    m_ajustes = {partes.first(), qint8(numero(1)), qint8(numero(2)), qint8(numero(3)), qint8(numero(4)), qint8(numero(5)), numero(6), numero(7)};
}

QString VCRunDispositivoSerie::getDescripcion() const
{
    using Gestor = VCGestorDispositivosSerie;
    VCAjustesSerie const &a = m_ajustes;
    return QStringLiteral("%1, %2, %3, %4, %5, %6")
        .arg(a.szPuerto, Gestor::GetDescripcionBaudRate(a.nBaudRate), Gestor::GetDescripcionDataBits(a.nDataBits),
             Gestor::GetDescripcionParity(a.nParity), Gestor::GetDescripcionStopBits(a.nStopBits),
             Gestor::GetDescripcionFlowControl(a.nFlowControl));
}

static QSettings AjustesDePuertos() { return QSettings(QStringLiteral("Korlan"), QStringLiteral("SerialPorts")); }

// Returns the key in the settings. The group is the box.
static QString ClaveDePuerto(VCIdentificadorRef const &idObjeto)
{
    QString szCaja;
    VCIdentificadorPrimario id;
    idObjeto.Partir(szCaja, id);
    return szCaja + QLatin1Char('/') + id.GetTexto();
}

void VCRunDispositivoSerie::LoadSettings()
{
    const QString szConfiguracion = m_idObjeto.IsEmpty() ? QString() : AjustesDePuertos().value(ClaveDePuerto(m_idObjeto)).toString();
    if (!szConfiguracion.isEmpty())
        setStringConfig(szConfiguracion);
}

void VCRunDispositivoSerie::SaveSettings() const
{
    if (!m_idObjeto.IsEmpty())
        AjustesDePuertos().setValue(ClaveDePuerto(m_idObjeto), getStringConfig());
}

// --- Sending and receiving ---------------------------------------------------------------------------------------------

bool VCRunDispositivoSerie::sendData(QString const &szTexto)
{
    return sendData(m_pCodec && !szTexto.isEmpty() ? m_pCodec->fromUnicode(szTexto) : szTexto.toUtf8());
}

bool VCRunDispositivoSerie::receiveDataSincrono()
{
    if (!isOpen())
        return false;
    m_baRecibido = m_puerto.ReadAllSincro(m_ajustes.GetEspera());
    return true;
}

void VCRunDispositivoSerie::getDataReceived(QString &szTexto) const
{
    szTexto = m_pCodec ? m_pCodec->toUnicode(m_baRecibido) : QString::fromLatin1(m_baRecibido);
}
