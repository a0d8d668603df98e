// Diagrams of the open solution, and of the solutions that the server shares.
#include "boxes/registry/vcmapestibador.h"
#include "browse/diagram/vcsolucionscene.h"
#include "browse/diagram/vcsolucionview.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "project/vcarbolproyecto.h"
#include "proyectos.h"
#include "services/sessions/vcsitio.h"
#include "shell/vcgestorrecursos.h"
#include "temaservidor.h"
#include <QAction>
#include <algorithm>
#include <functional>

namespace {

// Updates a diagram when the solution changes. Arranges it again only if names or inheritance have
// changed, as the user may have moved its nodes.
class SeguidorDiagrama : public QObject
{
public:
    // The view is the parent, so both go together. GetFormas reads m_solucion, which therefore has
    // to be declared before m_formas. The map taken here must match what the view already shows,
    // or the first call of Sigue would miss a change.
    SeguidorDiagrama(VCVentanaEntorno &ventana, VCSolucionView *pVista)
        : QObject(pVista), m_solucion(ventana.GetSolucion()), m_pVista(pVista), m_formas(GetFormas())
    {
        connect(&ventana, &VCVentanaEntorno::comandosActualizados, this, &SeguidorDiagrama::Sigue);
        // Boxes on their way out are handled while they still exist; Sigue looks only at those
        // that remain.
        connect(&m_solucion, &VCSolucionAbierta::antesDeQuitar, pVista, &VCSolucionView::ReinitOnCajaDeleted);
    }

private:
    // Describes each box of the solution's own site by a list: identifier, name, version, then the
    // inherited boxes. Sigue relies on the identifier being first.
    QMap<VCMapCaja *, QStringList> GetFormas() const
    {
        QMap<VCMapCaja *, QStringList> formas;
        for (VCMapCaja *pCaja : m_solucion.GetCajas()) {
            if (pCaja->m_pSitio == m_solucion.GetSitio())
                formas.insert(pCaja, QStringList {pCaja->m_szID, pCaja->m_szNombre, pCaja->m_szVersion} + pCaja->m_aIDCajasHeredadas);
        }
        return formas;
    }

    void Sigue()
    {
        // Stores the new state and returns the old one in a single step, so the next call compares
        // with this one.
        const auto antes = std::exchange(m_formas, GetFormas());
        for (auto it = m_formas.cbegin(); it != m_formas.cend(); ++it) {
            // A box not seen before gives an empty list and so a null string, which differs from
            // its identifier. The comparison also catches a new box that has been given the
            // address of a deleted one.
            if (antes.value(it.key()).value(0) != it.key()->m_szID)
                m_pVista->onAddCaja(it.key());
        }
        // Covers removed boxes and changed inheritance too. If B starts to inherit A, no box is
        // added above but the lists differ, so the scene is arranged again.
        if (antes != m_formas)
            m_pVista->GetScene()->Reinit();
        m_pVista->GetScene()->update();                  // repaints the locks
    }

    VCSolucionAbierta &m_solucion;
    VCSolucionView *m_pVista;
    // Keys of the old map may point to deleted boxes, so they are only compared and never
    // followed.
    QMap<VCMapCaja *, QStringList> m_formas;
};

QWidget *CreaDiagramaSolucion(VCVentanaEntorno &v)
{
    using I = VCGestorRecursos;
    auto *pDatos = new QAction(GetGestorRecursos()->GetIcono(I::mc_db), Drafton::tr("Nuevo proyecto de datos"));
    auto *pAplicacion = new QAction(GetGestorRecursos()->GetIcono(I::mc_app), Drafton::tr("Nuevo proyecto de aplicación"));
    auto *pPropiedades = new QAction(GetGestorRecursos()->GetIcono(I::tg_propiedades), Drafton::tr("Propiedades del proyecto"));
    auto *pVista = new VCSolucionView(nullptr, pDatos, pAplicacion, pPropiedades);
    // The view needs the actions in its constructor, so they become its children only afterwards
    // and are deleted with it.
    for (QAction *pAction : {pDatos, pAplicacion, pPropiedades})
        pAction->setParent(pVista);
    QObject::connect(pDatos, &QAction::triggered, pVista, [&v] { NuevoProyecto(v, VCMapCaja::CajaDatos); });
    QObject::connect(pAplicacion, &QAction::triggered, pVista, [&v] { NuevoProyecto(v, VCMapCaja::CajaAplicacion); });
    // The box is read from the action's data when it is triggered, not when this connection is
    // made.
    QObject::connect(pPropiedades, &QAction::triggered, pVista,
                     [&v, pPropiedades] { PropiedadesProyecto(v, pPropiedades->data().value<VCMapCaja *>()); });

    VCSolucionAbierta &solucion = v.GetSolucion();
    QObject::connect(pVista, &VCSolucionView::signalProyectoActivado, pVista, [&v](VCMapCaja const *pActivada) {
        auto *pCaja = const_cast<VCMapCaja *>(pActivada);
        // If access is refused, the current box stays as it was and the tree isn't brought
        // forward.
        if (!v.GetSolucion().PideAcceso(pCaja))
            return;
        v.SetCajaActual(pCaja);
        v.MuestraDock(v.findChild<VCArbolProyecto *>());
    });
    // The scene knows nothing of the open solution, and asks for its locks through this function.
    pVista->GetScene()->m_bloquea = [&solucion](VCMapCaja *pCaja) { return solucion.Bloquea(pCaja); };
    QObject::connect(pVista->GetScene(), &VCSolucionScene::signalHerenciaCreada, &solucion, &VCSolucionAbierta::OnHerenciaCambiada);
    pVista->InitFromSitioEnMemoria(solucion.GetSitio(), VCSolucionScene::eTodos);
    // Created after the view is filled, because it takes the present boxes as its starting point.
    // The view owns it.
    new SeguidorDiagrama(v, pVista);
    return pVista;
}

QWidget *CreaDiagramaCompartidas(VCVentanaEntorno &v)
{
    // Without the three actions this diagram offers neither new projects nor properties.
    auto *pVista = new VCSolucionView(nullptr, nullptr, nullptr, nullptr);
    pVista->SetSizeIcono(1);
    // Shared solutions are hidden at first, which suits the diagram of a solution. Here
    // nothing would be visible, so this shows them.
    QList<VCSitio *> sitios;
    GetEstibador()->GetSitiosDelServidor(v.GetSolucion().GetServidor(), sitios);
    const auto esVisible = [](VCSitio const *pSitio) { return pSitio->EsCompartida() && pSitio->m_bVisible; };
    // Runs only if no shared solution is visible; otherwise the present choice is kept. With
    // shared S and private P, both hidden, S is shown and P stays hidden.
    if (std::none_of(sitios.cbegin(), sitios.cend(), esVisible)) {
        for (VCSitio *pSitio : qAsConst(sitios))
            pSitio->m_bVisible = pSitio->EsCompartida();
    }
    // Also true if the server has no solutions at all. The empty view is opened all the same.
    if (std::none_of(sitios.cbegin(), sitios.cend(), std::mem_fn(&VCSitio::EsCompartida)))
        v.Informa(Drafton::tr("Ninguna solución de este servidor es compartida."));
    pVista->InitFromServerSharedOnly(v.GetSolucion().GetServidor(), v.centralWidget()->size());
    return pVista;
}

void AddDiagramas(VCVentanaEntorno &v)
{
    // Both diagrams show solutions of a server, so they are closed when the user logs in or out.
    const auto abridor = [&v](QString const &szTitulo, QWidget *(*pCrea)(VCVentanaEntorno &)) {
        // Runs once for each of the two commands, so each diagram has its own object to pass to
        // AbreVista.
        QObject *pTema = NuevoTemaDeServidor(v);
        return [&v, pTema, szTitulo, pCrea] {
            v.AbreVista(pTema, nullptr, GetGestorRecursos()->GetIcono(VCGestorRecursos::tee_enlaceplural), szTitulo,
                        [&v, pCrea] { return pCrea(v); });
        };
    };
    // This one needs an open solution, while the diagram of shared solutions needs only a server.
    v.AddComando({VCComando::eSolucion, 110, Drafton::tr("&Esquema de la solución"), "tee_enlaceplural", {}, VCComando::eConSolucion,
                  abridor(Drafton::tr("Esquema de la solución"), CreaDiagramaSolucion), {}, VCComando::eEnCajas});
    v.AddComando({VCComando::eServidor, 110, Drafton::tr("&Soluciones compartidas"), nullptr, {}, VCComando::eConServidor,
                  abridor(Drafton::tr("Soluciones compartidas"), CreaDiagramaCompartidas)});
}

const VCExtension extensionDiagramas(520, AddDiagramas);
}
