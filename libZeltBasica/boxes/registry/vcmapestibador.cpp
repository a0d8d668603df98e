#include "vcmapestibador.h"
#include "model/values/vcidentificadorref.h"
#include "services/sessions/vcsitio.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include <algorithm>

VCMapEstibador::VCMapEstibador() = default;

VCMapEstibador::~VCMapEstibador()
{
    DeleteAllCajasDatos();
    DeleteAllCajasAplicacion();
    DeleteAllSitiosFromMemory();
    DeleteDirSitioCurrent();
}

// --- Finding --------------------------------------------------------------------------------------------------------------

QList<VCMapCaja *> VCMapEstibador::GetAllCajas() const
{
    QMutexLocker cierre(&m_mutex);
    QList<VCMapCaja *> cajas;
    cajas.reserve(m_cajasDatos.size() + m_cajasAplicacion.size());
    for (VCMapCajaDatos *pCaja : m_cajasDatos)
        cajas.append(pCaja);
    for (VCMapCajaAplicacion *pCaja : m_cajasAplicacion)
        cajas.append(pCaja);
    return cajas;
}

template <typename Caja>
static int Localiza(QList<Caja *> const &cajas, QString const &szID)
{
    const auto it = std::find_if(cajas.begin(), cajas.end(), [&](Caja const *pCaja) { return pCaja->m_szID == szID; });
    return it == cajas.end() ? -1 : int(it - cajas.begin());
}

int VCMapEstibador::LocalizaIDCajaDatos(QString const &szID) const
{
    QMutexLocker cierre(&m_mutex);
    return Localiza(m_cajasDatos, szID);
}

int VCMapEstibador::LocalizaIDCajaAplicacion(QString const &szID) const
{
    QMutexLocker cierre(&m_mutex);
    return Localiza(m_cajasAplicacion, szID);
}

VCMapCajaDatos *VCMapEstibador::GetCajaDatos(QString const &szID) const
{
    QMutexLocker cierre(&m_mutex);
    return m_cajasDatos.value(Localiza(m_cajasDatos, szID), nullptr);
}

VCMapCajaAplicacion *VCMapEstibador::GetCajaAplicacion(QString const &szID) const
{
    QMutexLocker cierre(&m_mutex);
    return m_cajasAplicacion.value(Localiza(m_cajasAplicacion, szID), nullptr);
}

VCMapCaja *VCMapEstibador::GetCaja(QString const &szID) const
{
    QMutexLocker cierre(&m_mutex);
    if (VCMapCaja *pCaja = GetCajaDatos(szID))
        return pCaja;
    return GetCajaAplicacion(szID);
}

VCMapCaja *VCMapEstibador::GetCajaByAlias(QString const &szAlias) const
{
    QMutexLocker cierre(&m_mutex);
    for (VCMapCaja *pCaja : GetAllCajas())
        if (pCaja->m_szAlias == szAlias)
            return pCaja;
    return nullptr;
}

int VCMapEstibador::GetNumeroCajaDatos(VCMapCajaDatos *pCaja) const
{
    QMutexLocker cierre(&m_mutex);
    return m_cajasDatos.indexOf(pCaja);
}

int VCMapEstibador::GetNumeroCajaAplicacion(VCMapCajaAplicacion *pCaja) const
{
    QMutexLocker cierre(&m_mutex);
    return m_cajasAplicacion.indexOf(pCaja);
}

// --- Registering and deleting -----------------------------------------------------------------------------------------------

void VCMapEstibador::Registra(VCMapCaja *pCaja)
{
    QMutexLocker cierre(&m_mutex);
    if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(pCaja))
        m_cajasDatos.append(pDatos);
    else
        m_cajasAplicacion.append(static_cast<VCMapCajaAplicacion *>(pCaja));
}

// Removes a box that is about to be deleted from those that inherit from it.
void VCMapEstibador::OlvidaCaja(VCMapCaja const *pCaja)
{
    for (VCMapCaja *pOtra : GetAllCajas())
        for (VCMapCaja *&pHeredada : pOtra->m_aCajasHeredadas)
            if (pHeredada == pCaja)
                pHeredada = nullptr;
}

template <typename Caja>
bool VCMapEstibador::BorraCaja(QList<Caja *> &cajas, int nPosicion)
{
    QMutexLocker cierre(&m_mutex);
    if (nPosicion >= 0 && nPosicion < cajas.size()) {
        Caja *pCaja = cajas.takeAt(nPosicion);
        OlvidaCaja(pCaja);
        delete pCaja;
    }
    return true;
}

bool VCMapEstibador::DeleteCajaDatos(int nPosicion)
{
    return BorraCaja(m_cajasDatos, nPosicion);
}

bool VCMapEstibador::DeleteCajaAplicacion(int nPosicion)
{
    return BorraCaja(m_cajasAplicacion, nPosicion);
}

bool VCMapEstibador::DeleteCajaDatos(VCMapCajaDatos *pCaja)
{
    QMutexLocker cierre(&m_mutex);
    const int nPosicion = m_cajasDatos.indexOf(pCaja);
    return nPosicion >= 0 && DeleteCajaDatos(nPosicion);
}

bool VCMapEstibador::DeleteCajaAplicacion(VCMapCajaAplicacion *pCaja)
{
    QMutexLocker cierre(&m_mutex);
    const int nPosicion = m_cajasAplicacion.indexOf(pCaja);
    return nPosicion >= 0 && DeleteCajaAplicacion(nPosicion);
}

bool VCMapEstibador::DeleteCaja(VCMapCaja *pCaja)
{
    if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(pCaja))
        return DeleteCajaDatos(pDatos);
    return DeleteCajaAplicacion(static_cast<VCMapCajaAplicacion *>(pCaja));
}

void VCMapEstibador::DeleteAllCajasDatos()
{
    QMutexLocker cierre(&m_mutex);
    while (!m_cajasDatos.isEmpty())
        DeleteCajaDatos(m_cajasDatos.size() - 1);
}

void VCMapEstibador::DeleteAllCajasAplicacion()
{
    QMutexLocker cierre(&m_mutex);
    while (!m_cajasAplicacion.isEmpty())
        DeleteCajaAplicacion(m_cajasAplicacion.size() - 1);
}

// --- Boxes of a site --------------------------------------------------------------------------------------------------------

bool VCMapEstibador::GetCajasDelSitio(VCSitio const *pSitio, QList<VCMapCaja *> &cajas)
{
    cajas.clear();
    for (VCMapCaja *pCaja : GetAllCajas())
        if (pCaja->m_pSitio == pSitio)
            cajas.append(pCaja);
    return !cajas.isEmpty();
}

bool VCMapEstibador::GetCajasDelSitio(VCSitio const *pSitio, QStringList &aszIDs)
{
    QMutexLocker cierre(&m_mutex);
    QList<VCMapCaja *> cajas;
    GetCajasDelSitio(pSitio, cajas);
    aszIDs.clear();
    for (VCMapCaja const *pCaja : qAsConst(cajas))
        aszIDs.append(pCaja->m_szID);
    return !aszIDs.isEmpty();
}

bool VCMapEstibador::HayCajasSitio(VCSitio const *pSitio) const
{
    QMutexLocker cierre(&m_mutex);
    const QList<VCMapCaja *> cajas = GetAllCajas();
    return std::any_of(cajas.begin(), cajas.end(), [=](VCMapCaja const *pCaja) { return pCaja->m_pSitio == pSitio; });
}

bool VCMapEstibador::HayCajasDesprotegidasSitio(VCSitio const *pSitio) const
{
    QMutexLocker cierre(&m_mutex);
    const QList<VCMapCaja *> cajas = GetAllCajas();
    return std::any_of(cajas.begin(), cajas.end(),
                       [=](VCMapCaja const *pCaja) { return pCaja->m_pSitio == pSitio && pCaja->m_bBloqueada; });
}

void VCMapEstibador::DeleteAllCajasSitio(VCSitio const *pSitio)
{
    QMutexLocker cierre(&m_mutex);
    for (int i = m_cajasDatos.size() - 1; i >= 0; i--)
        if (m_cajasDatos.at(i)->m_pSitio == pSitio)
            DeleteCajaDatos(i);
    for (int i = m_cajasAplicacion.size() - 1; i >= 0; i--)
        if (m_cajasAplicacion.at(i)->m_pSitio == pSitio)
            DeleteCajaAplicacion(i);
}

// --- The whole registry -------------------------------------------------------------------------------------------------------

bool VCMapEstibador::HayCajasModificadas() const
{
    QMutexLocker cierre(&m_mutex);
    const QList<VCMapCaja *> cajas = GetAllCajas();
    return std::any_of(cajas.begin(), cajas.end(), [](VCMapCaja const *pCaja) { return pCaja->IsModified(); });
}

bool VCMapEstibador::HayCajasQueHeredenDeLaCaja(VCMapCaja const *pCaja) const
{
    QMutexLocker cierre(&m_mutex);
    const QList<VCMapCaja *> cajas = GetAllCajas();
    return std::any_of(cajas.begin(), cajas.end(), [=](VCMapCaja const *pOtra) { return pOtra->HeredasDeLaCaja(pCaja->m_szID); });
}

void VCMapEstibador::SetBloqueoEdicionAllCajas()
{
    for (VCMapCaja *pCaja : GetAllCajas())
        pCaja->m_bBloqueada = true;
}

void VCMapEstibador::DeleteAllSitiosFromMemory()
{
    QMutexLocker cierre(&m_mutex);
    m_bSitiosCambiados = true;
    while (!m_sitios.isEmpty())
        QuitaSitio(m_sitios.size() - 1);
}

void VCMapEstibador::DeleteDirSitioCurrent()
{
    qDeleteAll(m_cajasDirectorio);
    m_cajasDirectorio.clear();
    m_pSitioDirectorio = nullptr;
}

QString VCMapEstibador::ObtenerIDLegible(QString const &szReferencia) const
{
    const int nArroba = szReferencia.indexOf(QLatin1Char('@'));
    if (nArroba < 0)
        return szReferencia;
    QMutexLocker cierre(&m_mutex);
    VCMapCaja const *pCaja = GetCaja(szReferencia.left(nArroba).simplified());
    return szReferencia.mid(nArroba + 1).simplified() + QLatin1Char('@')
        + (pCaja ? pCaja->m_szNombre.simplified() : QStringLiteral("?"));
}

QString VCMapEstibador::ObtenerIDLegible(VCIdentificadorRef const &id) const
{
    return ObtenerIDLegible(id.GetTexto());
}

QString VCMapEstibador::ObtenerPathLegibleFileScript(QString const &szPath)
{
    const int nBarra = szPath.indexOf(QLatin1Char('/'));
    QMutexLocker cierre(&m_mutex);
    VCMapCaja const *pCaja = nBarra > 0 ? GetCaja(szPath.left(nBarra)) : nullptr;
    return pCaja ? pCaja->m_szNombre + szPath.mid(nBarra) : szPath;
}
