#include "vcimpresorinformes.h"
#include "catalogue/reports/agrupamientoinforme.h"
#include "catalogue/reports/informe.h"
#include "controls/comandoslista.h"
#include "maquetainforme.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "processes/vcintento.h"
#include "services/memoria.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmotivofallo.h"
#include "shell/windows/vcmainwindow.h"
#include "vcprintoutput.h"
#include <QCoreApplication>
#include <QPainter>
#include <QScopeGuard>

VCImpresorInformes::VCImpresorInformes(VCProcesadorListaClient *pLista)
    : m_pLista(pLista)
{
}

VCImpresorInformes::~VCImpresorInformes() = default;

VCMapObjeto const *VCImpresorInformes::GetInforme() const { return m_pLista->m_pMOMain; }

QString VCImpresorInformes::GetTitulo() const
{
    const QString szNombre = GetInforme()->GetNombre();
    return szNombre.isEmpty() ? GetInforme()->GetIdentificador().GetTexto() : szNombre;
}

int VCImpresorInformes::CentInchToPixels(int nCentesimas) const { return m_pSalida->GetResolution() * nCentesimas / 100; }

QRect VCImpresorInformes::CentInchToPixels(QRect const &rect) const
{
    return {QPoint(CentInchToPixels(rect.left()), CentInchToPixels(rect.top())), CentInchToPixels(rect.size())};
}

QRect VCImpresorInformes::GetRectPagina(int nPagina) const
{
    return nPagina < m_rectsPagina.size() ? m_rectsPagina[nPagina] : m_pSalida->GetPageRect();
}

// Restores the list at the end of a run if sorting has removed deleted records. If such a record was deleted in an open
// form, it exists again when the user cancels the form.
static auto ReponBorradas(VCProcesadorListaClient &lista)
{
    return qScopeGuard([&lista, nCuenta = lista.GetTabladir().GetCuenta(), repone = lista.GuardaDatos()] {
        const QSignalBlocker callada(lista.GetPropietario());
        if (lista.GetTabladir().GetCuenta() < nCuenta)
            repone();
    });
}

// Sorts the list by the fields of its groups. Records of the same group keep their order. The list emits no signals,
// because its views would run event handlers each time.
bool VCImpresorInformes::OrdenaPorAgrupamientos()
{
    QList<QString> campos;
    QList<bool> descendentes;
    for (int n = 0; n < NumeroAgrupamientosInforme(GetInforme()); n++) {
        VCMapObjeto const *pAgrupamiento = GetAgrupamientoInforme(GetInforme(), n);
        if (!TieneCampoAgrupamientoInforme(pAgrupamiento))
            continue;
        campos.append(GetCampoAgrupamientoInforme(pAgrupamiento).GetTextoCompacto().mid(1));
        descendentes.append(GetOrdenAgrupamientoInforme(pAgrupamiento) == EMIOrdenAgrupamientoInforme::Descendente);
    }
    const QSignalBlocker callada(m_pLista->GetPropietario());
    const VCTabladir antes(m_pLista->GetTabladir());
    VCMotivoFallo motivo;
    CambiaConMismaFicha(*m_pLista, [&] {
        if (!descendentes.contains(true))
            m_pLista->Ordenar(campos, false, nullptr);
        // Sorts by one field at a time, beginning with the innermost group. Each sort
        // keeps the order of records with equal values.
        for (int n = campos.size(); n-- > 0 && descendentes.contains(true) && !motivo.GetError();) {
            if (descendentes[n])
                m_pLista->GetPropietario()->m_pTabladir->Invertir();
            m_pLista->Ordenar(campos[n], false, nullptr);
            if (descendentes[n])
                m_pLista->GetPropietario()->m_pTabladir->Invertir();
        }
        if (motivo.GetError())
            *m_pLista->GetPropietario()->m_pTabladir = antes;
    });
    if (motivo.GetError())
        motivo.Avisa(QCoreApplication::translate("VCImpresorInformes", "Error de lectura al calcular informe"));
    return !motivo.GetError();
}

bool VCImpresorInformes::NoImprime(QString const &szMotivo) const
{
    const QString szTexto = QCoreApplication::translate("VCImpresorInformes", "No se ha podido imprimir \"%1\"").arg(GetTitulo());
    SendMensajeError(szTexto + QLatin1String("\n\n") + szMotivo, VCGestorMensajes::Aviso);
    return false;
}

bool VCImpresorInformes::Imprime(std::function<bool(QPainter &)> const &pinta)
{
    bool bPintada = true;                                 // false: the user already knows of the failure
    QString szError;
    const bool bImpresa = m_pSalida->Imprime([&](QPainter &painter) { return bPintada = pinta(painter); }, szError);
    if (!bImpresa && bPintada)
        NoImprime(szError);
    if (bImpresa && m_pSalida->GetFichero().isEmpty())
        VCIntento::NoSeDeshace(GetInforme()->GetNombre());
    return bImpresa;
}

// Returns a dialog that only appears if the report takes longer than a second. Null outside the GUI thread.
std::unique_ptr<VCProgressModalDialog> VCImpresorInformes::CreaProgreso() const
{
    if (!isGuiThread())
        return nullptr;
    const int nPasos = 2 * int(m_pLista->GetTabladir().GetCuenta());
    const QString szCancelar = QCoreApplication::translate("VCImpresorInformes", "Cancelar");
    auto pProgreso = std::make_unique<VCProgressModalDialog>(QObject::tr("Ejecutando informe..."), szCancelar, nPasos, GetMainWindow());
    pProgreso->setWindowTitle(QObject::tr("Informe %1").arg(GetTitulo()));
    pProgreso->setMinimumDuration(1000);
    pProgreso->setAutoReset(false);
    return pProgreso;
}

QString VCImpresorInformes::GetTextoSinFichas() const
{
    return QCoreApplication::translate("VCImpresorInformes", "El informe \"%1\" no tiene fichas que imprimir").arg(GetTitulo());
}

// Printing only begins after a first pass has read all records and counted the pages.
bool VCImpresorInformes::Run(bool bVistaPrevia)
{
    GetGestorSucursalesRun()->AnotaEfectos();             // a printed report must include what others have just saved
    m_rectsPagina.clear();
    const auto repone = ReponBorradas(*m_pLista);
    if (!OrdenaPorAgrupamientos())
        return false;
    const VCPlanInforme plan(GetInforme(), m_pSalida->GetPaintDevice());
    const auto pProgreso = CreaProgreso();
    VCMaquetaInforme maqueta(plan, *m_pLista, [this](int n) { return GetRectPagina(n); }, pProgreso.get());
    if (!maqueta.Cuenta())
        return false;
    const int nPaginas = maqueta.GetPaginas();
    if (nPaginas == 0 && !bVistaPrevia && m_pSalida->GetFichero().isEmpty()) {
        SendMensajeError(GetTextoSinFichas(), VCGestorMensajes::Aviso);
        return true;
    }
    if (nPaginas == 0) {                                  // an old file would remain, and a process might send it
        return Imprime([this](QPainter &painter) {
            painter.drawText(GetRectPagina(0), Qt::AlignHCenter | Qt::TextWordWrap, GetTextoSinFichas());
            return true;
        });
    }
    int nPrimera = 0, nUltima = nPaginas - 1;
    if (!m_bTodasLasPaginas) {
        nPrimera = qMax(0, m_nPrimeraPagina - 1);
        if (m_nUltimaPagina > 0)
            nUltima = qMin(nUltima, m_nUltimaPagina - 1);
    }
    return nPrimera > nUltima || Imprime([&](QPainter &painter) {
        return maqueta.Imprime(&painter, nPrimera, nUltima, [this] { return m_pSalida->NewPage(); });
    });
}

bool VCImpresorInformes::RunPageVariable(QList<QRect> const &rects)
{
    if (rects.isEmpty())
        return false;
    m_rectsPagina = rects;
    const auto repone = ReponBorradas(*m_pLista);
    if (!OrdenaPorAgrupamientos())
        return false;
    const VCPlanInforme plan(GetInforme(), m_pSalida->GetPaintDevice());
    VCMaquetaInforme maqueta(plan, *m_pLista, [this](int n) { return GetRectPagina(n); });
    const int nPagina = rects.size() - 1;
    return maqueta.Cuenta() && (nPagina >= maqueta.GetPaginas()
                                || Imprime([&](QPainter &painter) { return maqueta.Imprime(&painter, nPagina, nPagina, [] { return true; }); }));
}
