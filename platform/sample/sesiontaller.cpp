#include "sesiontaller.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjeto.h"
#include "records/vcregistro.h"
#include "processes/vctransaccionexception.h"
#include "protocol/remototareas.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/tasks/vtarea.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "records/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vctransaccion.h"
#include <QImage>
#include <QUrl>

static VCIdentificadorRef IdTabla(QString const &szTabla)
{
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        if (VCMapObjeto const *pTabla = pCaja->GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario(szTabla)))
            return pTabla->GetFullID();
    }
    return {};
}

static QString ConMotivo(QString const &szQue, int nError)
{
    return QStringLiteral("%1: %2 (%3)").arg(szQue, VCKrtlBlockingSocket::GetMensajeError(nError)).arg(nError);
}

VCSesionTaller::~VCSesionTaller()
{
    GetGestorSucursalesRun()->DeleteAllSucursalesRun();
}

bool VCSesionTaller::Abre(QUrl const &url)
{
    QString szServidor, szUsuario, szClave, szCaja, szNombre;
    unsigned int nInstancia = 0;
    unsigned short nError = GetGestorEnganchesClient()->RemotoRunConectar(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr);
    if (!nError) {
        auto pRaiz = std::make_unique<VCMainSucursalRunApp>(nullptr);
        if (pRaiz->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, true, nullptr)) {
            GetGestorSucursalesRun()->m_pRaiz = m_pRaiz = pRaiz.release();
            return true;
        }
    }
    m_szError = ConMotivo(url.toString(QUrl::RemovePassword), nError);
    return false;
}

static void PonValor(VCClientFicha &ficha, QPair<char const *, QVariant> const &valor)
{
    const int nCampo = ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(valor.first));
    if (valor.second.canConvert<QImage>() && valor.second.type() == QVariant::Image)
        ficha.SetCampo(nCampo, valor.second.value<QImage>());
    else
        ficha.SetCampo(nCampo, VCDato(valor.second));
}

bool VCSesionTaller::Llena(QVector<VCTablaTaller> const &tablas)
{
    for (VCTablaTaller const &tabla : tablas) {
        VCClientFicha ficha(m_pRaiz, IdTabla(tabla.pszTabla));
        unsigned int nTransaccion = 0;
        if (!m_pRaiz->IniciarTransaccion(QStringLiteral("Taller"), &nTransaccion))
            return false;
        try {
            for (int n = 1; n <= tabla.nRegistros; n++) {
                ficha.Init();
                ficha.InitContenidos();
                for (auto const &valor : tabla.pRegistro(n))
                    PonValor(ficha, valor);
                if (!ficha.Agregar(nTransaccion)) {
                    m_szError = ConMotivo(QStringLiteral("%1 %2").arg(QLatin1String(tabla.pszTabla)).arg(n), ficha.m_pRegistro->m_nError);
                    m_pRaiz->AbortarTransaccion(nTransaccion);
                    return false;
                }
            }
        } catch (VCTransaccionException const &error) {
            m_szError = ConMotivo(QLatin1String(tabla.pszTabla), error.m_nError);
            return false;
        }
        if (!m_pRaiz->FinalizarTransaccion(nTransaccion))
            return false;
    }
    return true;
}

bool VCSesionTaller::Falla(QString const &szQue, int nError)
{
    m_szError = ConMotivo(szQue, nError);
    return false;
}

static constexpr int TablaDesconocida = 16, CampoDesconocido = 18, FichaInexistente = 22, SinServidor = 31;

bool VCSesionTaller::Busca(VCClientFicha &ficha, QString const &szTabla, QString const &szCodigo)
{
    if (!ficha.m_pRegistro)
        return Falla(szTabla, TablaDesconocida);
    const bool bConCodigo = GetTipoTabla(ficha.GetMapTabla()) != EMITipoTabla::Historico;
    return (bConCodigo ? ficha.BuscaLeeCodigo(szCodigo.toLatin1(), 0) : ficha.Leer(szCodigo.toUInt()))
        || Falla(szTabla + QLatin1Char(' ') + szCodigo, FichaInexistente);
}

bool VCSesionTaller::Cambia(QString const &szTabla, QString const &szCodigo, QString const &szCampo, QString const &szValor)
{
    VCClientFicha ficha(m_pRaiz, IdTabla(szTabla));
    if (!Busca(ficha, szTabla, szCodigo))
        return false;
    const int nCampo = ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szCampo));
    if (nCampo < 0)
        return Falla(szCampo, CampoDesconocido);
    const QString szQue = QStringLiteral("%1 %2 %3").arg(szTabla, szCodigo, szCampo);
    unsigned int nTransaccion = 0;
    if (!m_pRaiz->IniciarTransaccion(szQue, &nTransaccion))
        return Falla(szQue, SinServidor);
    try {
        ficha.LockLeer(ficha.GetDir(), nTransaccion);
        ficha.SetCampo(nCampo, szValor);
        if (ficha.Modificar(nTransaccion))
            return m_pRaiz->FinalizarTransaccion(nTransaccion) || Falla(szQue, SinServidor);
        m_pRaiz->AbortarTransaccion(nTransaccion);
        return Falla(szQue, ficha.m_pRegistro->m_nError);
    } catch (VCTransaccionException const &error) {
        return Falla(szQue, error.m_nError);
    }
}

bool VCSesionTaller::Borra(QString const &szTabla, unsigned int nDir)
{
    VCClientFicha ficha(m_pRaiz, IdTabla(szTabla));
    VCTransaccion transaccion;
    m_szError = QStringLiteral("%1 %2: not deleted").arg(szTabla).arg(nDir);
    try {
        return ficha.m_pRegistro && transaccion.Inicia(m_pRaiz, szTabla) && ficha.LockLeer(nDir, transaccion.GetNumero())
            && ficha.Eliminar(transaccion.GetNumero()) && transaccion.Finaliza();
    } catch (VCTransaccionException const &) {
        return false;
    }
}

bool VCSesionTaller::Lee(QString const &szTabla, QString const &szCodigo, QString const &szRuta, QString &szValor)
{
    VCClientFicha ficha(m_pRaiz, IdTabla(szTabla));
    VCDato dato;
    const bool bLeida = Busca(ficha, szTabla, szCodigo) && (ficha.GetCampo(szRuta, dato) || Falla(szRuta, CampoDesconocido));
    szValor = dato.GetTexto();
    return bLeida;
}

bool VCSesionTaller::ProgramaTarea(QUrl const &url, QString const &szProceso, int nSegundos)
{
    VCMapObjeto const *pProceso = m_pRaiz->GetInstancia()->GetCaja()->GetObjeto(EMITipoMapObjeto::Proceso, VCIdentificadorPrimario(szProceso));
    m_szError = QStringLiteral("No hay proceso %1").arg(szProceso);
    if (!pProceso)
        return false;
    VTarea tarea;
    tarea.m_objeto = VCIdentificadorTotal(pProceso->GetTipo(), pProceso->GetFullID());
    tarea.m_nPlan = VTarea::ePeriodico;
    tarea.m_tmInicio = QTime(0, 0).addSecs(nSegundos);
    QString szClave;
    unsigned short nError = GetGestorEnganchesClient()->RemotoAdminConectar(m_pRaiz->m_szServidor, url.userName(), url.password(), szClave, nullptr);
    const bool bHecho = nError == 0 && RemotoAdminAddTarea(m_pRaiz->m_szServidor, szClave, tarea, &nError);
    if (!szClave.isEmpty())
        GetGestorEnganchesClient()->RemotoAdminDesconectar(m_pRaiz->m_szServidor, szClave, false);
    m_szError = VCKrtlBlockingSocket::GetMensajeError(nError ? nError : 1);
    return bHecho;
}
