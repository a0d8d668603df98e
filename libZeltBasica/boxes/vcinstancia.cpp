#include "vcinstancia.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "flujo.h"
#include "services/sessions/vcsitio.h"
#include <algorithm>

static constexpr quint8 nVersionImagen = 2;

VCInstancia::VCInstancia(int nTipo, QString const &szSitio, QString const &szCaja)
    : m_nTipo(quint8(nTipo))
{
    SetCaja(szSitio, szCaja);
}

VCInstancia::VCInstancia(int nTipo, VCSitio const *pSitio, QString const &szCaja)
    : VCInstancia(nTipo, pSitio->m_szNombre, szCaja)
{
}

VCInstancia::VCInstancia(VCMapCaja *pCaja)
    : m_szNombre(pCaja->m_szNombre), m_nTipo(pCaja->m_eTipoCaja == VCMapCaja::CajaAplicacion ? eAplicacion : eDatos)
{
    SetCajaInfoBase(pCaja);
    CreaInstanciasDeHerencias();
}

VCInstancia::VCInstancia(VCInstancia const &otra)
    : VCObjeto(otra), m_nCodigo(otra.m_nCodigo), m_szNombre(otra.m_szNombre), m_nTipo(otra.m_nTipo), m_szSitio(otra.m_szSitio),
      m_szCaja(otra.m_szCaja), m_logo(otra.m_logo), m_id(otra.m_id), m_herencias(otra.m_herencias), m_pCaja(otra.m_pCaja)
{
}

VCInstancia &VCInstancia::operator=(VCInstancia const &otra)
{
    m_nCodigo = otra.m_nCodigo;
    m_szNombre = otra.m_szNombre;
    m_nTipo = otra.m_nTipo;
    m_szSitio = otra.m_szSitio;
    m_logo = otra.m_logo;
    m_id = otra.m_id;
    m_herencias = otra.m_herencias;
    if (m_szCaja != otra.m_szCaja) {
        m_szCaja = otra.m_szCaja;
        m_pCaja = otra.m_pCaja;
        if (!m_pCaja)
            LoadCaja();
    }
    return *this;
}

// --- loading and saving

bool VCInstancia::LoadBinary(QDataStream &flujo)
{
    quint8 nVersion = 0xFF;
    flujo >> nVersion;
    if (nVersion > nVersionImagen)
        return false;
    flujo >> m_nCodigo >> m_szNombre >> m_nTipo >> m_szSitio >> m_szCaja;
    if (nVersion >= 1)
        flujo >> m_logo;
    if (nVersion >= 2)
        flujo >> m_id;
    qint32 nHerencias = 0;
    flujo >> nHerencias;
    return LeeContados(flujo, quint32(qMax(nHerencias, 0)), [this](QDataStream &f) {
        QString szCaja;
        quint32 nCodigo = 0;
        f >> szCaja >> nCodigo;
        m_herencias.insert(szCaja, nCodigo);
    });
}

void VCInstancia::SaveBinary(QDataStream &flujo) const
{
    flujo << nVersionImagen << m_nCodigo << m_szNombre << m_nTipo << m_szSitio << m_szCaja << m_logo << m_id
          << qint32(m_herencias.size());
    for (auto it = m_herencias.cbegin(); it != m_herencias.cend(); ++it)
        flujo << it.key() << it.value();
}

// --- box

void VCInstancia::SetCaja(QString const &szSitio, QString const &szCaja)
{
    m_szSitio = szSitio;
    m_szCaja = szCaja;
    if (!LoadCaja())
        return;
    if (m_szNombre.isEmpty())
        m_szNombre = m_pCaja->m_szNombre;
    CreaInstanciasDeHerencias();
}

bool VCInstancia::LoadCaja()
{
    return LoadCaja(GetEstibador()->GetSitio(m_szSitio));
}

bool VCInstancia::LoadCaja(VCSitio const *pSitio)
{
    if (pSitio && m_nTipo == eDatos)
        m_pCaja = GetEstibador()->LoadCajaDatos(pSitio, m_szCaja, QString(), nullptr);
    else if (pSitio)
        m_pCaja = GetEstibador()->LoadCajaAplicacion(pSitio, m_szCaja, QString(), nullptr);
    return m_pCaja;
}

bool VCInstancia::ReloadCaja()
{
    VCSitio const *pSitio = GetEstibador()->GetSitio(m_szSitio);
    if (!pSitio)
        return m_pCaja;
    if (!m_pCaja)
        return LoadCaja(pSitio);
    if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(m_pCaja))
        GetEstibador()->ReloadCajaDatos(pSitio, pDatos);
    else if (auto *pAplicacion = qobject_cast<VCMapCajaAplicacion *>(m_pCaja))
        GetEstibador()->ReloadCajaAplicacion(pSitio, pAplicacion);
    return m_pCaja;
}

VCMapCaja *VCInstancia::ReloadCaja(VCMapCaja *pCaja)
{
    if (pCaja)
        m_pCaja = pCaja;
    else
        ReloadCaja();
    return m_pCaja;
}

VCMapCaja *VCInstancia::GetCaja() const
{
    return m_pCaja;
}

void VCInstancia::SetCajaInfoBase(VCMapCaja *pCaja)
{
    m_szSitio = pCaja->m_pSitio ? pCaja->m_pSitio->m_szNombre : QString();
    m_szCaja = pCaja->m_szID;
    m_pCaja = pCaja;
}

// --- instances of the inherited boxes

bool VCInstancia::CreaInstanciasDeHerencias()
{
    bool bCreada = false;
    const QStringList heredadas = m_pCaja ? m_pCaja->m_aIDCajasHeredadas : QStringList();
    for (QString const &szCaja : heredadas) {
        if (m_herencias.contains(szCaja))
            continue;
        m_herencias.insert(szCaja, 0);
        bCreada = true;
    }
    return bCreada;
}

bool VCInstancia::LimpiarInstanciasDeHerenciasObsoletas()
{
    bool bQuitada = false;
    const QStringList cajas = m_pCaja ? m_herencias.keys() : QStringList();
    for (QString const &szCaja : cajas)
        bQuitada |= !m_pCaja->HeredasDeLaCaja(szCaja) && m_herencias.remove(szCaja) > 0;
    return bQuitada;
}

bool VCInstancia::RecalcularInstanciasDeHerencias()
{
    const bool bCreada = CreaInstanciasDeHerencias();
    LimpiarInstanciasDeHerenciasObsoletas();
    return bCreada;
}

bool VCInstancia::CheckInstanciasDeHerencias() const
{
    if (!m_pCaja)
        return true;
    for (QString const &szCaja : qAsConst(m_pCaja->m_aIDCajasHeredadas)) {
        if (m_herencias.value(szCaja) == 0)
            return false;
    }
    const QStringList cajas = m_herencias.keys();
    return std::all_of(cajas.begin(), cajas.end(), [this](QString const &szCaja) { return m_pCaja->HeredasDeLaCaja(szCaja); });
}

// --- pictures

void VCInstancia::SetImagenLogo(VCImagen const &imagen)
{
    if (imagen.isNull()) {
        m_logo = imagen;
        return;
    }
    const QSize sitio = imagen.GetImage().size().boundedTo(QSize(64, 64));
    m_logo.SetImage(imagen.GetImage().scaled(sitio, Qt::KeepAspectRatio, Qt::SmoothTransformation));
}

QIcon VCInstancia::GetIconoInstancia() const
{
    if (!m_logo.isNull())
        return QIcon(QPixmap::fromImage(m_logo.GetImage()));
    QString szSenda;
    GetMimeSourceIcos(m_nTipo, szSenda, 0);
    return QIcon(szSenda);
}

void VCInstancia::GetMimeSourceIcos(unsigned char bAplicacion, QString &szSenda, int nSize)
{
    szSenda = QStringLiteral(":/Resources/mi_%1%2.png")
                  .arg(QLatin1String(bAplicacion ? "app" : "datos"), QLatin1String(nSize == 1 ? "_m" : nSize == 2 ? "_g" : ""));
}

bool casepInstanciaNameMenorQue(VCInstancia *pUna, VCInstancia *pOtra)
{
    return pUna->m_szNombre < pOtra->m_szNombre;
}

void sortInstancias(QList<VCInstancia *> &instancias)
{
    std::sort(instancias.begin(), instancias.end(), casepInstanciaNameMenorQue);
}
