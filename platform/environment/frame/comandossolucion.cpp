// Menus "Servidor", "Solución" and "Proyecto".
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/sites/vcsitiodialog.h"
#include "services/sessions/vcsitio.h"
#include "vcsolucionabierta.h"
#include "vcventanaentorno.h"
#include <QAction>

namespace {

// Stores the edited solution through the call for its kind, local or remote. If that fails,
// version and style go back to the values in anterior, which the caller must have copied before
// the dialog. SaveSitios() runs in both cases.
void GuardaSitio(VCSitio *pSitio, VCSitio const &anterior)
{
    if (!(pSitio->EsLocal() ? GetEstibador()->ModificarSitioLocal(*pSitio) : GetEstibador()->ModificarSitioRemoto(pSitio))) {
        pSitio->m_szVersion = anterior.m_szVersion;
        pSitio->m_nEstilo = anterior.m_nEstilo;
    }
    GetEstibador()->SaveSitios();
}

void PropiedadesSolucion(VCVentanaEntorno &v)
{
    VCSitio *pSitio = v.GetSolucion().GetSitio();
    if (!pSitio->EsLocal())
        v.GetSolucion().RenuevaSitios();                 // other users may have changed the solution
    // A copy, not a reference, because the dialog receives pSitio itself. It is taken after the
    // renewal, so that a failed save returns to the values just read and not to older ones.
    const VCSitio anterior = *pSitio;
    VCSitioDialog dialogo(&v);
    dialogo.SetSolucion(pSitio);
    // Cancel stores nothing.
    if (dialogo.exec() == QDialog::Accepted)
        GuardaSitio(pSitio, anterior);
}

void AddServidorYSolucion(VCVentanaEntorno &v)
{
    using C = VCComando;
    // The commands run long after this function has returned. They may capture s by reference
    // because it refers to the object of the window, not to a local variable.
    VCSolucionAbierta &s = v.GetSolucion();
    // Offers the choice of a solution only if the connection succeeded and none is open. A user
    // who already works on a solution keeps it.
    const auto conecta = [&s] {
        if (s.Conecta() && !s.GetSitio())
            s.EligeYAbre();
    };
    v.AddComando({C::eServidor, 0, Drafton::tr("&Conectar..."), "tg_conexion", {}, C::eSiempre,
                  conecta, {}, C::eEnBarra | C::eEnPortada});
    v.AddComando({C::eServidor, 10, Drafton::tr("&Desconectar"), nullptr, {}, C::eConServidor, [&s] { s.Desconecta(); }});
    v.AddComando({C::eServidor, 200, Drafton::tr("&Mensajes y alertas"), "tm_mensajeria", {}, C::eConServidor, [&v] { v.onKurio(); }});

    v.AddComando({C::eSolucion, 10, Drafton::tr("&Abrir solución..."), "tg_abrir", QKeySequence::Open, C::eSiempre,
                  [&s] { s.EligeYAbre(); }, {}, C::eEnBarra | C::eEnPortada});
    // The message appears only if GuardaTodas() returns true.
    v.AddComando({C::eSolucion, 20, Drafton::tr("&Guardar todo"), "tg_guardartodo", QKeySequence::Save, C::eConSolucion, [&v] {
        if (v.GetSolucion().GuardaTodas())
            v.Informa(Drafton::tr("Todo está guardado"));
    }, {}, C::eEnBarra});
    v.AddComando({C::eSolucion, 30, Drafton::tr("&Cerrar solución"), "tg_cerrar", {}, C::eConSolucion, [&s] { s.Cierra(); }});
    v.AddComando({C::eSolucion, 100, Drafton::tr("&Propiedades de la solución..."), "tg_propiedades", {}, C::eConSolucion,
                  [&v] { PropiedadesSolucion(v); }});
    v.AddComando({C::eSolucion, 130, Drafton::tr("E&liminar solución..."), "tg_delete", {}, C::eConSolucion, [&s] { s.Elimina(); }});
    v.AddComando({C::eSolucion, 900, Drafton::tr("&Salir"), "tg_salir", Qt::CTRL + Qt::Key_Q, C::eSiempre, [&v] { v.close(); }});
}

void AddProyecto(VCVentanaEntorno &v)
{
    using C = VCComando;
    // Asks for the current box each time a command runs or is checked. A pointer taken here would
    // stay the same when the user goes to another box.
    const auto caja = [&v] { return v.GetCajaActual(); };
    // Reads the box without a test for null, so it is fit only for commands that are declared with
    // eConCaja.
    const auto esMia = [caja] { return caja()->m_bBloqueada; };
    VCSolucionAbierta &s = v.GetSolucion();
    // Has the opposite condition to the next three commands. With m_bBloqueada false only this one
    // of the four is offered. With it true, the two that save and the one that discards are
    // offered instead.
    v.AddComando({C::eProyecto, 100, Drafton::tr("&Desproteger"), "tg_llave", Qt::CTRL + Qt::SHIFT + Qt::Key_K, C::eConCaja,
                  [&s, caja] { s.Bloquea(caja()); }, [esMia] { return !esMia(); }, C::eEnBarra | C::eEnCajas});
    // The second argument of Guarda() is the only difference from the next command: false saves,
    // true saves and protects.
    v.AddComando({C::eProyecto, 110, Drafton::tr("&Guardar"), "tg_guardar", {}, C::eConCaja,
                  [&s, caja] { s.Guarda(caja(), false); }, esMia, C::eEnCajas});
    v.AddComando({C::eProyecto, 120, Drafton::tr("Guardar y &proteger"), "tg_guardarproteger", {}, C::eConCaja,
                  [&s, caja] { s.Guarda(caja(), true); }, esMia, C::eEnBarra | C::eEnCajas});
    v.AddComando({C::eProyecto, 130, Drafton::tr("Des&cartar cambios y proteger"), "tg_deshacerdesproteccion", {}, C::eConCaja,
                  [&s, caja] { s.Libera(caja()); }, esMia, C::eEnCajas});
    // Has no condition of its own, so it is offered whatever the value of m_bBloqueada.
    v.AddComando({C::eProyecto, 140, Drafton::tr("&Recargar"), "tg_refrescar", {}, C::eConCaja,
                  [&s, caja] { s.Recarga(caja()); }, {}, C::eEnCajas});
}

const VCExtension extensionSolucion(0, AddServidorYSolucion);
const VCExtension extensionProyecto(1, AddProyecto);
}
