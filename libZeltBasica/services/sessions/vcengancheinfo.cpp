#include "vcengancheinfo.h"
#include "flujo.h"
#include <QCoreApplication>

VCEngancheInfo::VCEngancheInfo(VCEngancheInfo const &otro)
    : VCObjeto(otro)
{
    *this = otro;
}

VCEngancheInfo &VCEngancheInfo::operator=(VCEngancheInfo const &otro)
{
    m_nTipo = otro.m_nTipo;
    m_nNumero = otro.m_nNumero;
    m_direccion = otro.m_direccion;
    m_szTexto1 = otro.m_szTexto1;
    m_szTexto2 = otro.m_szTexto2;
    m_dtPrimera = otro.m_dtPrimera;
    m_dtSegunda = otro.m_dtSegunda;
    m_nByte1 = otro.m_nByte1;
    m_nNumero2 = otro.m_nNumero2;
    m_nByte2 = otro.m_nByte2;
    m_bMarca = otro.m_bMarca;
    return *this;
}

bool VCEngancheInfo::LoadBinary(QDataStream &flujo)
{
    quint8 nVersion = 0xFF;
    flujo >> nVersion;
    if (nVersion > 1)
        return false;
    flujo >> m_nTipo >> m_nNumero >> m_direccion >> m_szTexto1;
    LeeTiempo(flujo, m_dtPrimera);
    LeeTiempo(flujo, m_dtSegunda);
    flujo >> m_nByte1 >> m_nNumero2 >> m_nByte2 >> m_bMarca;
    if (nVersion == 1)
        flujo >> m_szTexto2;
    return true;
}

void VCEngancheInfo::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(1) << m_nTipo << m_nNumero << m_direccion << m_szTexto1 << m_dtPrimera << m_dtSegunda << m_nByte1
          << m_nNumero2 << m_nByte2 << m_bMarca << m_szTexto2;
}

QString VCEngancheInfo::GetDescripcionTipoEnganche(unsigned char nTipo)
{
    switch (nTipo) {
    case eAdministracion: return QCoreApplication::translate("QObject", "Quorn");
    case eDesarrollo: return QCoreApplication::translate("QObject", "Drafton");
    case eEjecucion: return QCoreApplication::translate("QObject", "Coursel");
    case eDisco: return QCoreApplication::translate("QObject", "Disco");
    default: return QString::number(nTipo);
    }
}

void VCEngancheInfo::GetMimeSourceIcos(unsigned char nTipo, QString &szSenda)
{
    static const char *const aIconos[] = {"ma_quorn", "ma_drafton", "ma_dattel", "tg_guardar"};
    szSenda = QStringLiteral(":/Resources/%1.png").arg(QLatin1String(nTipo < 4 ? aIconos[nTipo] : "ma_admin"));
}
