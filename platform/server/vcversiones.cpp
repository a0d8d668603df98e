/*
 * Chooses the version of a box that a program gets and keeps loaded versions in m_versiones.
 * Abre() is the way in: under the lock it lets TomaNuevas() bring changed boxes from the solutions
 * into the table cajas, then Lee() loads the box from the cache or from that table. TomaNuevas()
 * treats connected instances as one unit and asks EstaLibre() whether sessions still hold them.
 * Until they are free, the table keeps its images and openings go on with these.
 */
#include "vcversiones.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/ficheroadjunto.h"
#include "protocol/cargaskrtl.h"
#include "vcservidor.h"

static constexpr qint64 nSegundosCallada = 60;           // a program that is alive says something every twelve
static constexpr qint64 nSegundosOlvidada = 180;

// Instances that inherit one another, directly or through others, change version together.
QSet<qint32> VCVersiones::GetConectadas(VCCatalogo const &catalogo, qint32 nCodigo) const
{
    QSet<qint32> codigos {nCodigo};
    // Repeats until a pass adds nothing, because the order of the instances can hide a link. If 1
    // inherits 2, 2 inherits 3 and the search starts at 3, a pass that visits 1 first finds only
    // 2; the next pass finds 1, and a third ends the loop.
    for (int nAntes = 0; nAntes != codigos.size();) {
        nAntes = codigos.size();
        for (VCInstanciaServidor const &instancia : catalogo.m_instancias) {
            for (quint32 nHeredada : instancia.herencias) {
                if (codigos.contains(instancia.nCodigo) || codigos.contains(qint32(nHeredada)))
                    codigos << instancia.nCodigo << qint32(nHeredada);
            }
        }
    }
    return codigos;
}

bool VCVersiones::EstaLibre(QSet<qint32> const &codigos) const
{
    const QList<VCSesionPtr> sesiones = m_servidor.m_sesiones.GetTodas();
    for (VCSesionPtr const &pSesion : sesiones) {
        if (pSesion->nInstancia == 0 || !codigos.contains(pSesion->nInstancia))
            continue;
        // A session blocks only if both tests hold. GetSilencio() is 0 while a command runs, so
        // the first test alone would let a hanging command block for good; once nUso is 180
        // seconds old, the second lets go.
        if (m_servidor.m_sesiones.GetSilencio(pSesion->nFamilia) < nSegundosCallada
            && VCSesiones::Ahora() - pSesion->nUso < nSegundosOlvidada) {
            m_servidor.EscribeLog(QStringLiteral("a new version waits for session %1\n").arg(pSesion->nNumero).toUtf8());
            return false;
        }
    }
    // A loop of its own, so that no session is ended while another one still blocks.
    for (VCSesionPtr const &pSesion : sesiones) {        // their programs have died, or hold an older version
        if (pSesion->nInstancia != 0 && codigos.contains(pSesion->nInstancia))
            m_servidor.m_sesiones.Termina(pSesion);
    }
    return true;
}

void VCVersiones::TomaNuevas(VCCatalogo const &catalogo, qint32 nCodigo)
{
    const QSet<qint32> codigos = GetConectadas(catalogo, nCodigo);
    QMap<QString, QByteArray> nuevas;
    for (qint32 nConectada : codigos) {
        const VCInstanciaServidor instancia = catalogo.m_instancias.value(nConectada);
        QByteArray imagen;
        VCCabeceraCaja cabecera;
        if (!m_servidor.m_soluciones.LeeCaja(instancia.szSolucion, instancia.szCaja, imagen) || !cabecera.Lee(imagen))
            continue;
        const VersionPtr pActual = Lee(instancia.szCaja);
        // Any difference counts as new, whether nHistoria is higher or lower. So does a box that
        // can't be loaded from the table.
        if (!pActual || pActual->nHistoria != cabecera.nHistoria)
            nuevas.insert(instancia.szCaja, imagen);
    }
    // The order matters: EstaLibre() ends sessions when it succeeds, which must not happen without
    // a new box.
    if (nuevas.isEmpty() || !EstaLibre(codigos))
        return;
    VCEscritura escritura(m_servidor.m_almacen);
    for (auto it = nuevas.cbegin(); it != nuevas.cend(); ++it)
        m_servidor.m_almacen.Ejecuta(QStringLiteral("INSERT OR REPLACE INTO cajas VALUES (?, ?)"), {it.key(), it.value()});
    escritura.Confirma();
    // Lee() prefers the cache, so the replaced versions have to leave it.
    for (auto it = nuevas.cbegin(); it != nuevas.cend(); ++it)
        m_versiones.remove(it.key());
}

VCVersiones::VersionPtr VCVersiones::Lee(QString const &szCaja) const
{
    if (const VersionPtr pVersion = m_versiones.value(szCaja))
        return pVersion;
    const QByteArray imagen = m_servidor.m_almacen.Valor(QStringLiteral("SELECT bytes FROM cajas WHERE caja = ?"), {szCaja}).toByteArray();
    std::unique_ptr<VCMapCaja> pCaja;
    if (VCMapCaja::GetTipoCajaFromID(szCaja) == VCMapCaja::CajaDatos)
        pCaja = std::make_unique<VCMapCajaDatos>();
    else
        pCaja = std::make_unique<VCMapCajaAplicacion>();
    if (!LeeImagenKrtl(imagen, *pCaja))
        return nullptr;
    auto pVersion = std::make_shared<Version>();
    pVersion->nHistoria = pCaja->m_nHistoria;
    pVersion->heredadas = pCaja->m_aIDCajasHeredadas;
    pVersion->comprimida = ComprimeKrtl(imagen);
    QList<VCMapObjeto const *> objetos;
    pCaja->GetObjetos(EMITipoMapObjeto::FicheroAdjunto, objetos);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos))
        pVersion->adjuntos.append({GetFileNameFicheroAdjunto(pObjeto), *static_cast<qint16 const *>(pObjeto->GetDataPropiedad(1))});
    return pVersion;
}

VCVersiones::VersionPtr VCVersiones::Abre(VCCatalogo const &catalogo, VCInstanciaServidor const &instancia)
{
    // TomaNuevas() and Lee() use m_versiones without locking it themselves.
    QMutexLocker turno(&m_mutex);
    TomaNuevas(catalogo, instancia.nCodigo);
    const VersionPtr pVersion = Lee(instancia.szCaja);
    if (pVersion)
        m_versiones.insert(instancia.szCaja, pVersion);
    return pVersion;
}
