#include "catalogue/processes/eventoconnect.h"
#include "processes/procesadorclient.h"
#include "services/carpetasusuario.h"
#include "session/vcmainsucursalrun.h"
#include "tipocontrolformulario.h"
#include "web/vcwebview.h"

// Queued connection: a handler may load another page or close the form, which must not
// happen inside a signal of the web engine.
template <typename... Valor>
static void PasaEventoWeb(VCControlVivo const &c, VCWebView *pVisor, void (VCWebView::*senal)(Valor...), EMISignalEventoConnect eEvento)
{
    QObject::connect(pVisor, senal, c.formulario.GetConexiones(), [c, eEvento, pPagina = QPointer<QWidget>(pVisor->GetWidgetPagina())](Valor... valor) {
        if (pPagina)
            emit c.formulario.signalPVC(eEvento, pPagina, QVariant(valor)...);
    }, Qt::QueuedConnection);
}

static QWidget *CreaVisorHtml(VCControlVivo const &c)
{
    auto *pVisor = new VCWebView(GetBarraHerramientasControl(c.pControl) != EMIBarraHerramientasControl::Ninguna, false, &c.formulario);
    pVisor->GetWidgetPagina()->installEventFilter(&c.formulario);
    PasaEventoWeb(c, pVisor, &VCWebView::linkClicked, EMISignalEventoConnect::LinkClicked);
    PasaEventoWeb(c, pVisor, &VCWebView::loadStarted, EMISignalEventoConnect::LoadStarted);
    PasaEventoWeb(c, pVisor, &VCWebView::loadProgress, EMISignalEventoConnect::LoadProgress);
    PasaEventoWeb(c, pVisor, &VCWebView::loadFinished, EMISignalEventoConnect::LoadFinished);
    PasaEventoWeb(c, pVisor, &VCWebView::urlChanged, EMISignalEventoConnect::UrlChanged);
    return pVisor;
}

// Returns the base URL for HTML from a field: the folder in which the HTML finds attached files of the application by name.
static QString BaseDeVisorHtml(VCControlVivo const &c)
{
    VCMainSucursalRun const *pSucursal = ProcesadorClient_GetSucursal(c.formulario.GetProcesadorInterno());
    QString szCarpeta;
    GetPathDirCacheCajasServer(pSucursal ? pSucursal->m_szServidor : QString(), szCarpeta);
    return QUrl::fromLocalFile(szCarpeta).toString();
}

static void LimpiaVisorHtml(QWidget *p)
{
    static_cast<VCWebView *>(p)->setHtml(QString());
}

static void MuestraVisorHtml(VCControlVivo const &c)
{
    enum { eUrl, eHtml };
    auto *pVisor = static_cast<VCWebView *>(c.pWidget);
    const QString szTexto = c.Texto();
    const int nContenido = GetTipoContenidoVisorHtmlControl(c.pControl);
    const bool bConPagina = !pVisor->GetUltimaUrl().isEmpty() || !pVisor->GetUltimoHtml().isEmpty();
    if (szTexto.isEmpty()) {
        if (bConPagina && c.formulario.HayContenidoControl(c.pControl))      // not a page loaded by a script
            LimpiaVisorHtml(pVisor);
    } else if (nContenido == eUrl) {
        const QUrl url = VCWebView::GeneraUrlOk(szTexto);        // completes "www.acme.com"
        if (url != pVisor->GetUltimaUrl())
            pVisor->load(url);
    } else if (nContenido == eHtml && szTexto != pVisor->GetUltimoHtml()) {
        pVisor->setHtml(szTexto, BaseDeVisorHtml(c));
    }
}

const VCTipoControlFormulario _formVisorHtml {CreaVisorHtml, MuestraVisorHtml, LimpiaVisorHtml, nullptr, nullptr, nullptr, nullptr, true};
