#include "vcversiones.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/integration/ficheroadjunto.h"
#include "correo.h"
#include "ficheros.h"
#include "protocol/cargaskrtl.h"
#include "protocol/mail/avisosservidor.h"
#include "services/sessions/vcsitio.h"
#include "vcconversion.h"
#include "vcservidor.h"
#include <QScopeGuard>
#include <QScopedValueRollback>
#include <QThread>

// Maximum wait for the write lock of m_cerrojoVersiones. Short, because new commands must wait meanwhile.
static constexpr int nMilisegundosSolo = 300;
static constexpr int nIntentosPrimeraVersion = 10;

// --- sessions that prevent a new version

// Returns this instance and all that are connected with it by inheritance, directly or
// through others. They get new versions together.
QSet<qint32> VCVersiones::GetConectadas(VCCatalogo const &catalogo, qint32 nCodigo) const
{
    QSet<qint32> codigos {nCodigo};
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

QStringList VCVersiones::GetOcupantes(VCCatalogo const &catalogo, QSet<qint32> const &codigos) const
{
    QStringList ocupantes;
    QList<VCSesionPtr> dejadas;              // silent sessions: their programs may have crashed
    for (VCSesionPtr const &pSesion : m_servidor.m_sesiones.GetTodas()) {
        if (!codigos.contains(pSesion->nInstancia))
            continue;
        const bool bOida = pSesion->enCurso.Hay() || VCSesiones::Ahora() - pSesion->nUso < VCSesiones::nSegundosOlvidada;
        if (bOida && m_servidor.m_sesiones.GetSilencio(pSesion->nFamilia) < VCSesiones::nSegundosCallada) {
            m_servidor.EscribeLog(QStringLiteral("a new version waits for session %1").arg(pSesion->nNumero));
            VCUsuariosEntry const *pUsuario = catalogo.GetUsuario(pSesion->nUsuario);
            ocupantes.append(pUsuario ? pUsuario->m_szNombre : QString());
            continue;
        }
        dejadas.append(pSesion);
    }
    if (!ocupantes.isEmpty())
        return ocupantes;
    for (VCSesionPtr const &pSesion : qAsConst(dejadas)) {
        m_servidor.TerminaSesion(pSesion);
        for (VCTransaccionPtr const &pTransaccion : m_servidor.m_fichas.m_transacciones.GetAbiertas(pSesion->nFamilia))
            m_servidor.m_fichas.DeshaceCallada(pTransaccion, VCSesiones::nSegundosCallada);
    }
    return {};
}

// True: a new version must wait, because open transactions couldn't be rolled back if the records got another layout.
bool VCVersiones::HayTransacciones(QSet<qint32> const &codigos) const
{
    return std::any_of(codigos.begin(), codigos.end(), [this](qint32 nCodigo) {
        return m_servidor.m_almacen.Valor(QStringLiteral("SELECT 1 FROM deshacer d JOIN tablas t ON t.numero = d.tabla"
                                                         " WHERE t.instancia = ? LIMIT 1"), {nCodigo}).toBool();
    });
}

// --- the deployed boxes in the registry, where formulas and keys need them

QByteArray VCVersiones::GetImagen(VCInstanciaServidor const &instancia) const
{
    return m_servidor.m_almacen.Valor(QStringLiteral("SELECT bytes FROM cajas WHERE caja = ?"), {instancia.szCaja}).toByteArray();
}

// Replaces the macros by which scripts name files of their project: only the development
// environment knows them. True: there were some.
static bool ResuelveMacros(VCMapCaja &caja)
{
    QScopedValueRollback<bool> bloqueada(caja.m_bBloqueada, true);
    caja.ResolverMacrosJavaScript();
    return caja.IsModified();
}

void VCVersiones::PonEnRegistro(VCCatalogo const &catalogo, Imagenes const &imagenes)
{
    QString szCarpeta;
    m_pSitio->GetPathLocal(szCarpeta);
    QHash<qint32, VCMapCaja *> cargadas;
    for (auto it = imagenes.cbegin(); it != imagenes.cend(); ++it) {     // first all files: boxes load those that they inherit
        const QString szCaja = catalogo.m_instancias.value(it.key()).szCaja;
        QString szError;
        if (!EscribeFichero(szCarpeta + szCaja, it.value(), &szError))
            throw VCErrorAlmacen(szCaja + QLatin1String(": ") + szError);
        cargadas.insert(it.key(), GetEstibador()->GetCaja(szCaja));
    }
    for (auto it = imagenes.keyBegin(); it != imagenes.keyEnd(); ++it) {
        const VCInstanciaServidor instancia = catalogo.m_instancias.value(*it);
        if (VCMapCaja *pCaja = cargadas.value(*it))
            GetEstibador()->ReloadCaja(pCaja);
        else if (instancia.bAplicacion)
            GetEstibador()->LoadCajaAplicacion(m_pSitio, instancia.szCaja, instancia.szNombre, nullptr);
        else
            GetEstibador()->LoadCajaDatos(m_pSitio, instancia.szCaja, instancia.szNombre, nullptr);
        if (VCMapCaja *pCaja = GetEstibador()->GetCaja(instancia.szCaja)) {
            ResuelveMacros(*pCaja);
            pCaja->SetUnModified();          // a modified box would keep old names of plural links
        }
    }
    // Plural links aren't stored in files. Without them masters with details could be deleted.
    GetEstibador()->ReinitHistoricos();
    m_servidor.m_fichas.OlvidaTablas();
}

// Loads the instances that aren't loaded yet. No command may run meanwhile.
void VCVersiones::CargaPrimeras(VCCatalogo const &catalogo)
{
    Imagenes imagenes;
    for (VCInstanciaServidor const &instancia : catalogo.m_instancias) {
        if (!m_versiones.contains(instancia.nCodigo))
            imagenes.insert(instancia.nCodigo, GetImagen(instancia));
    }
    if (!imagenes.isEmpty())
        PonEnRegistro(catalogo, imagenes);
    for (auto it = imagenes.cbegin(); it != imagenes.cend(); ++it) {
        const VCInstanciaServidor instancia = catalogo.m_instancias.value(it.key());
        const VersionPtr pVersion = Lee(instancia.szCaja, it.value());
        const QStringList fallos = pVersion ? Convierte(catalogo, {it.key()}, {}) : QStringList {QStringLiteral("its box doesn't load")};
        for (QString const &szFallo : fallos)
            m_servidor.Avisa(QStringLiteral("%1 is not served: %2").arg(instancia.szIdentificador, szFallo));
        m_versiones.insert(it.key(), fallos.isEmpty() ? pVersion : nullptr);
    }
}

void VCVersiones::Empieza()
{
    m_pSitio = GetEstibador()->GetSitioLocal(QStringLiteral("running"));
    if (!m_pSitio)
        m_pSitio = GetEstibador()->NewSitioLocal(QStringLiteral("running"), false, QString());
    if (!m_pSitio)
        throw VCErrorAlmacen(QStringLiteral("The folder of the running boxes can't be made"));
    CargaPrimeras(*m_servidor.GetCatalogo());
}

VCVersiones::VersionPtr VCVersiones::Lee(QString const &szCaja, QByteArray const &imagen)
{
    const std::unique_ptr<VCMapCaja> pCaja = VCSoluciones::CargaEntera(szCaja, imagen);
    if (!pCaja)
        return nullptr;
    auto pVersion = std::make_shared<Version>();
    pVersion->nHistoria = pCaja->m_nHistoria;
    pVersion->dtGuardada = pCaja->m_dtGuardada;
    pVersion->heredadas = pCaja->m_aIDCajasHeredadas;
    pVersion->comprimida = ComprimeKrtl(ResuelveMacros(*pCaja) ? ImagenKrtl(*pCaja) : imagen);
    QList<VCMapObjeto const *> objetos;
    pCaja->GetObjetos(EMITipoMapObjeto::FicheroAdjunto, objetos);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos))
        pVersion->adjuntos.append({GetFileNameFicheroAdjunto(pObjeto), *static_cast<qint16 const *>(pObjeto->GetDataPropiedad(FilaFicheroAdjunto::Plataforma))});
    return pVersion;
}

// --- a new version

// Copies the database to a new file and returns its path.
QString VCVersiones::HazCopia() const
{
    VCAlmacen &almacen = m_servidor.m_almacen;
    const QString szHora = QDateTime::currentDateTimeUtc().toString(QStringLiteral("yyyyMMdd-hhmmss-zzz"));
    const QString szCopia = almacen.GetSenda(QStringLiteral("server-before-%1.db").arg(szHora));
    almacen.Copia(szCopia);
    return szCopia;
}

// Converts the records of these instances to their boxes in the registry, and stores the images of the boxes. After a
// failure returns the reasons, and the database is unchanged. No command may run meanwhile.
QStringList VCVersiones::Convierte(VCCatalogo const &catalogo, QSet<qint32> const &codigos, Imagenes const &imagenes)
{
    VCAlmacen &almacen = m_servidor.m_almacen;
    QList<VCInstanciaServidor> conectadas;
    for (qint32 nCodigo : GetConectadas(catalogo, *codigos.begin()))
        conectadas.append(catalogo.m_instancias.value(nCodigo));
    const VCContinuadas continuadas = GetContinuadas(almacen, conectadas);
    std::vector<VCConversion> conversiones;
    for (VCInstanciaServidor const &instancia : qAsConst(conectadas)) {
        if (codigos.contains(instancia.nCodigo))
            conversiones.emplace_back(almacen, m_servidor.m_fichas, instancia, continuadas);
    }
    const bool bCopia = std::any_of(conversiones.begin(), conversiones.end(), std::mem_fn(&VCConversion::CambiaFichas));
    const QString szCopia = bCopia ? HazCopia() : QString();
    auto sinCambios = qScopeGuard([&] {
        m_servidor.m_fichas.OlvidaTablas();
        if (bCopia)
            QFile::remove(szCopia);
    });
    VCEscritura escritura(almacen, !imagenes.isEmpty());
    QStringList fallos;
    for (VCConversion &conversion : conversiones)
        conversion.TomaTablas();
    for (VCConversion &conversion : conversiones)
        fallos += conversion.Aplica();
    if (!fallos.isEmpty())
        return fallos;
    for (auto it = imagenes.cbegin(); it != imagenes.cend(); ++it) {
        const QString szCaja = catalogo.m_instancias.value(it.key()).szCaja;
        almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO cajas VALUES (?, ?)"), {szCaja, it.value()});
    }
    escritura.Confirma();
    sinCambios.dismiss();
    if (bCopia) {
        m_servidor.Avisa(QStringLiteral("Records were converted; %1 holds them as they were").arg(szCopia));
        const QString szAviso = almacen.QuitaCopiasViejas(QStringLiteral("server-before*.db"), szCopia);
        if (!szAviso.isEmpty())
            m_servidor.Avisa(szAviso);
    }
    return {};
}

// Returns a message for each pointer field that is shorter than the code of its masters. The code may have become
// longer after the field's project was saved.
static QStringList GetEnlacesCortos(VCCatalogo const &catalogo, QSet<qint32> const &codigos)
{
    QStringList enlaces;
    for (qint32 nCodigo : codigos) {
        VCMapCaja const *pCaja = GetEstibador()->GetCaja(catalogo.m_instancias.value(nCodigo).szCaja);
        QList<VCMapObjeto const *> tablas;
        if (pCaja)
            pCaja->GetObjetos(EMITipoMapObjeto::Tabla, tablas);
        for (VCMapObjeto const *pTabla : qAsConst(tablas)) {
            for (int i = 0; i < NumeroCampos(pTabla); i++) {
                VCMapObjeto const *pCampo = GetCampo(pTabla, i);
                VCMapObjeto const *pMaestro = GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro ? GetMapTablaEnlazada(pCampo) : nullptr;
                VCMapObjeto const *pClave = pMaestro ? GetCampoCodigo(pMaestro) : nullptr;
                if (pClave && GetTipoCampo(pClave) == GetTipoCampo(pCampo) && GetLongitudCampo(pClave) > GetLongitudCampo(pCampo))
                    enlaces.append(GetAvisoServidor(EAvisoServidor::EnlaceCorto)
                                       .arg(pTabla->GetIdentificador().GetTexto(), pCampo->GetIdentificador().GetTexto(),
                                            pMaestro->GetIdentificador().GetTexto(), pCaja->m_szNombre));
            }
        }
    }
    return enlaces;
}

// Deploys new versions. After a failure returns the reasons, and loads the old boxes into the
// registry again. No command may run meanwhile.
QStringList VCVersiones::Toma(VCCatalogo const &catalogo, QSet<qint32> const &codigos, Imagenes const &nuevas)
{
    Imagenes anteriores;
    for (auto it = nuevas.keyBegin(); it != nuevas.keyEnd(); ++it)
        anteriores.insert(*it, GetImagen(catalogo.m_instancias.value(*it)));
    QStringList fallos;
    const QStringList aszYaCortos = GetEnlacesCortos(catalogo, codigos);
    try {
        PonEnRegistro(catalogo, nuevas);
        for (QString const &szEnlace : GetEnlacesCortos(catalogo, codigos)) {
            if (!aszYaCortos.contains(szEnlace))
                fallos.append(szEnlace);
        }
        if (fallos.isEmpty())
            fallos = Convierte(catalogo, codigos, nuevas);
    } catch (VCErrorAlmacen const &error) {
        fallos.append(error.m_szTexto);
    }
    if (fallos.isEmpty())
        return fallos;
    try {
        PonEnRegistro(catalogo, anteriores);
    } catch (VCErrorAlmacen const &error) {  // boxes and records may differ: the next opening loads them again
        fallos.append(error.m_szTexto);
        for (qint32 nCodigo : codigos)
            m_versiones.remove(nCodigo);
    }
    return fallos;
}

// Returns the boxes of these instances whose version in the solution isn't the deployed one.
VCVersiones::Imagenes VCVersiones::GetNuevas(VCCatalogo const &catalogo, QSet<qint32> const &codigos) const
{
    Imagenes nuevas;
    for (qint32 nCodigo : codigos) {
        const VCInstanciaServidor instancia = catalogo.m_instancias.value(nCodigo);
        const VersionPtr pActual = m_versiones.value(nCodigo);
        QByteArray imagen;
        VCCabeceraCaja cabecera;
        qint32 nServida = pActual ? pActual->nHistoria : -1;
        if (!m_versiones.contains(nCodigo) && cabecera.Lee(GetImagen(instancia)))
            nServida = cabecera.nHistoria;               // deployed since the server's start, and not opened yet
        if (m_servidor.m_soluciones.LeeCaja(instancia.szSolucion, instancia.szCaja, imagen)
            && (!cabecera.Lee(imagen) || cabecera.nHistoria != nServida))
            nuevas.insert(nCodigo, imagen);
    }
    return nuevas;
}

static QStringList FallosDeVersion(VCInstanciaServidor const &instancia, VCVersiones::VersionPtr const &pVersion)
{
    if (!pVersion)
        return {GetAvisoServidor(EAvisoServidor::NoCarga).arg(instancia.szCaja)};
    QStringList fallos;
    for (QString const &szHeredada : pVersion->heredadas) {
        if (!instancia.herencias.contains(szHeredada))
            fallos.append(GetAvisoServidor(EAvisoServidor::HeredaOtra).arg(instancia.szCaja, szHeredada));
    }
    return fallos;
}

void VCVersiones::TomaNuevas(VCCatalogo const &catalogo, qint32 nCodigo, quint32 nUsuario)
{
    const QSet<qint32> codigos = GetConectadas(catalogo, nCodigo);
    const Imagenes nuevas = GetNuevas(catalogo, codigos);
    if (nuevas.isEmpty())
        return;
    const Intento intento(nuevas, m_servidor.m_almacen.GetCambios());
    if (m_rechazadas.value(nuevas.firstKey()) == intento)
        return;
    QStringList ocupantes = GetOcupantes(catalogo, codigos);
    if (!ocupantes.isEmpty()) {
        ocupantes.removeDuplicates();
        if (nUsuario != 0)                   // he may want to test what he has just saved
            AlertaADesarrolladores(m_servidor, catalogo.m_instancias.value(nCodigo).szIdentificador,
                                   GetAvisoServidor(EAvisoServidor::VersionEnEspera).arg(ocupantes.join(QLatin1String(", "))), nUsuario);
        return;
    }

    QHash<qint32, VersionPtr> versiones;
    QStringList identificadores;
    QStringList fallos;
    for (auto it = nuevas.cbegin(); it != nuevas.cend(); ++it) {
        const VCInstanciaServidor instancia = catalogo.m_instancias.value(it.key());
        versiones.insert(it.key(), Lee(instancia.szCaja, it.value()));
        identificadores.append(instancia.szIdentificador);
        fallos += FallosDeVersion(instancia, versiones.value(it.key()));
    }
    if (fallos.isEmpty()) {
        if (!m_servidor.m_cerrojoVersiones.tryLockForWrite(nMilisegundosSolo))
            return m_servidor.EscribeLog(QStringLiteral("a new version waits for a command to end"));
        const auto libera = qScopeGuard([this] { m_servidor.m_cerrojoVersiones.unlock(); });
        if (HayTransacciones(codigos))
            return m_servidor.EscribeLog(QStringLiteral("a new version waits for a transaction to end"));
        CargaPrimeras(catalogo);             // new versions may inherit boxes that were deployed with them
        fallos = Toma(catalogo, codigos, nuevas);
    }
    if (fallos.isEmpty()) {
        m_versiones.insert(versiones);
        m_rechazadas.remove(nuevas.firstKey());
        return;
    }
    m_rechazadas.insert(nuevas.firstKey(), intento);
    const QString szInstancias = identificadores.join(QLatin1String(", "));
    for (QString const &szFallo : qAsConst(fallos))
        m_servidor.Avisa(QStringLiteral("%1: the old version goes on: %2").arg(szInstancias, szFallo));
    AlertaADesarrolladores(m_servidor, szInstancias, GetAvisoServidor(EAvisoServidor::VersionAnterior).arg(fallos.join(QLatin1Char('\n'))));
}

// Loads instances that were deployed since the server's start. Waits longer for the lock,
// because there is no older version to open.
void VCVersiones::CargaDesplegadas(VCCatalogo const &catalogo)
{
    for (int i = 1; !m_servidor.m_cerrojoVersiones.tryLockForWrite(nMilisegundosSolo); i++) {
        if (i == nIntentosPrimeraVersion)
            throw VCErrorAlmacen(QStringLiteral("A new instance can't be opened before a long command has ended"));
        QThread::msleep(nMilisegundosSolo);
    }
    const auto libera = qScopeGuard([this] { m_servidor.m_cerrojoVersiones.unlock(); });
    CargaPrimeras(catalogo);
}

VCVersiones::VersionPtr VCVersiones::Abre(VCCatalogo const &catalogo, VCInstanciaServidor const &instancia,
                                          quint32 nUsuario, std::function<void()> const &ata)
{
    QMutexLocker turno(&m_mutex);
    if (!m_versiones.contains(instancia.nCodigo))
        CargaDesplegadas(catalogo);
    TomaNuevas(catalogo, instancia.nCodigo, nUsuario);
    const VersionPtr pVersion = m_versiones.value(instancia.nCodigo);
    if (pVersion)
        ata();
    return pVersion;
}
