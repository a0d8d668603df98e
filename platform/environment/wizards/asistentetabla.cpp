// Wizard "Nueva tabla", for the menu and for schemas.
#include "asistentetabla.h"
#include "boxes/vcmapcaja.h"
#include "editviews/schema/vcmapesquemaeditview.h"
#include "frame/vcventanaentorno.h"
#include "project/objetosproyecto.h"
#include "wizards/table/vcnuevatablawizard.h"

QWidget *NuevoEditorDeEsquema(VCMapObjeto *pEsquema, VCVentanaEntorno &ventana)
{
    auto *pVista = new VCMapEsquemaEditView(pEsquema, &ventana, Qt::Widget);
    pVista->m_pCajaTablas = pEsquema->GetCaja();
    // The lambda uses pVista, which is also the sender, so it can't run after the view is gone.
    // The notice names pVista as its origin and carries the new object.
    QObject::connect(pVista, &VCMapEsquemaEditView::objetoNuevo, &ventana, [pVista](VCMapObjeto *pObjeto) {
        VCView::NotificaUpdate(pVista, VCView::eHintInsertado, pObjeto);
        RenuevaHistoricos();
    });
    return pVista;
}

static void NuevaTablaConAsistente(VCVentanaEntorno &v)
{
    VCMapCaja *pCaja = v.GetCajaActual();
    VCNuevaTablaWizard asistente(pCaja, &v);
    // The command already requires an editable box, but the dialog may have been open for long, so
    // this is asked again just before anything is created.
    if (asistente.exec() != QDialog::Accepted || !PuedeModificarse(pCaja))
        return;
    VCMapObjeto *pTabla = CreaObjetos(v, pCaja, [&asistente] {
        QList<VCMapObjeto *> objetos;
        // CreateTabla() runs before prepend(), so the table goes ahead of anything the wizard has
        // put in the list. With two further objects the order is table, first, second. The call of
        // first() below depends on this to get the table.
        objetos.prepend(asistente.CreateTabla(objetos));
        return objetos;
    }).first();
    v.Localiza(pTabla);
    v.AbreObjeto(pTabla);
}

static void AddAsistenteTabla(VCVentanaEntorno &v)
{
    using C = VCComando;
    v.AddComando({C::eObjeto, 10, Drafton::tr("Nueva &tabla..."), "mo_tabla", {}, C::eCajaEditable, [&v] { NuevaTablaConAsistente(v); },
                  [&v] { return v.GetCajaActual()->m_eTipoCaja == VCMapCaja::CajaDatos; }, C::eEnBarra | C::eEnPortada});
}

static const VCExtension extensionAsistenteTabla(405, AddAsistenteTabla);
