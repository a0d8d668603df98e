// Commands to create, edit, list and delete the boxes of the open solution.
#include "proyectos.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "browse/boxes/vccajadialog.h"
#include "browse/boxes/vcdirsitiomodel.h"
#include "browse/boxes/vcestibadormodel.h"
#include "catalogue/frames/objetosestandar.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "model/vcmaperrorinfo.h"
#include "project/objetosproyecto.h"
#include "project/vcdelegadonombre.h"
#include "services/sessions/vcsitio.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcapplicationmap.h"
#include <QBoxLayout>
#include <QDialogButtonBox>
#include <QHeaderView>
#include <QLabel>
#include <QMessageBox>

// Asks for the data first and creates the box only once the dialog is accepted, so cancelling
// leaves nothing to undo. The box becomes the current one only if the solution takes it.
void NuevoProyecto(VCVentanaEntorno &ventana, VCMapCaja::ECajaTipo eTipo)
{
    VCSolucionAbierta &solucion = ventana.GetSolucion();
    VCCajaDialog dialogo(solucion.GetSitio(), eTipo, &ventana);
    if (dialogo.exec() != QDialog::Accepted)
        return;
    const bool bDatos = eTipo == VCMapCaja::CajaDatos;
    // The two calls return pointers to different classes. The cast of one gives the conditional
    // expression the common type VCMapCaja *.
    VCMapCaja *pCaja = bDatos ? static_cast<VCMapCaja *>(GetEstibador()->NewCajaDatos()) : GetEstibador()->NewCajaAplicacion();
    dialogo.GetInfoCaja(pCaja);
    static_cast<VCApplicationMap *>(GetApplication())->SetIdiomasCaja(pCaja);
    // Must come before the standard frame is made, because the frame receives this name.
    if (pCaja->m_szNombre.isEmpty())
        pCaja->m_szNombre = Drafton::tr("Sin nombre");
    if (!bDatos)
        mapwizard_createMarcoEstandar(pCaja, pCaja->m_szNombre);
    if (solucion.AddCaja(pCaja))
        ventana.SetCajaActual(pCaja);
}

// Tells the user how many objects have errors if the box no longer inherits one of aszAntes.
static void AvisaSinHerencia(VCVentanaEntorno &ventana, VCMapCaja *pCaja, QStringList const &aszAntes)
{
    // The test is recursive, so a box that is now reached through another still counts. Example:
    // the box inherited A and B, and now only B, which itself inherits A: no message. An empty
    // aszAntes also ends here, as nothing can have been lost.
    if (std::all_of(aszAntes.begin(), aszAntes.end(), [pCaja](QString const &szID) { return pCaja->HeredasDeLaCaja_Recursivo(szID); }))
        return;
    QList<VCMapErrorInfo *> errores;
    // The list is filled with entries that belong to this function. Only their number is wanted,
    // so they are deleted before the message is shown.
    pCaja->GetObjetosConErrores(errores);
    const int nErrores = errores.size();
    qDeleteAll(errores);
    if (nErrores > 0) {
        QMessageBox::information(&ventana, pCaja->m_szNombre,
            Drafton::tr("%n objetos tienen errores; \"Buscar errores\" los enumera. Lo que usaban de un proyecto vuelve si se hereda "
                        "de nuevo.", nullptr, nErrores));
    }
}

// Access is asked for first, then the lock, and only then is the dialog built from the box. After
// acceptance the values go into the box, the solution is told that the inheritance may have
// changed, and the user is warned about objects that have lost something.
void PropiedadesProyecto(VCVentanaEntorno &ventana, VCMapCaja *pCaja)
{
    VCSolucionAbierta &solucion = ventana.GetSolucion();
    if (!solucion.PideAcceso(pCaja))
        return;
    // A failed lock doesn't end the function: the user is told the reason and the dialog still
    // opens.
    if (!solucion.Bloquea(pCaja, false))
        ventana.Informa(VCSolucionAbierta::GetMotivoSoloLectura(pCaja));
    if (!pCaja->EsAccesible())                           // the box was read again, and has another password
        return;
    VCCajaDialog dialogo(pCaja, &ventana);
    if (dialogo.exec() != QDialog::Accepted)
        return;
    // Kept before GetInfoCaja() writes the dialog's values into the box; afterwards the old list
    // would be gone and AvisaSinHerencia() would have nothing to compare with.
    const QStringList aszHeredadas = pCaja->m_aIDCajasHeredadas;
    dialogo.GetInfoCaja(pCaja);
    static_cast<VCApplicationMap *>(GetApplication())->SetIdiomasCaja(ventana.GetCajaActual());
    AvisaCarpetasNuevas(pCaja);
    solucion.OnHerenciaCambiada();
    AvisaSinHerencia(ventana, pCaja, aszHeredadas);
}

namespace {

// Dialog with the solution's stored boxes and the open ones.
class DlgProyectosSolucion : public QDialog
{
public:
    // Builds two trees over two models: the boxes stored in the site, and the open ones, which can
    // be edited in place. Activating a stored box opens it and rebuilds the second list.
    explicit DlgProyectosSolucion(VCVentanaEntorno &ventana) : QDialog(&ventana), m_solucion(ventana.GetSolucion())
    {
        setWindowTitle(Drafton::tr("Proyectos de %1").arg(m_solucion.GetSitio()->m_szNombre));
        m_pGuardados->m_bIconosBloqueo = m_pGuardados->m_bMarcarCargadas = true;
        m_pGuardados->SetSitio(m_solucion.GetSitio(), VCDirSitioModel::eTodas);
        m_pAbiertos->m_bEditable = true;
        ListaAbiertos();
        // Must exist before the calls of AddArbol(), which add to layout(). The buttons are added
        // after both trees and so stay at the bottom.
        auto *pLayout = new QVBoxLayout(this);
        VCTreeView *pGuardados =
            AddArbol(Drafton::tr("Guardados (en azul los que no están abiertos; doble clic los abre):"), m_pGuardados);
        VCTreeView *pAbiertos = AddArbol(Drafton::tr("Abiertos, con su herencia:"), m_pAbiertos);
        auto *pBotones = new QDialogButtonBox(QDialogButtonBox::Close);
        pLayout->addWidget(pBotones);
        resize(720, 520);
        connect(pBotones, &QDialogButtonBox::rejected, this, &QDialog::reject);
        connect(this, &QDialog::finished, pAbiertos, [pAbiertos] { pAbiertos->setCurrentIndex({}); });   // commits an open editor
        connect(pGuardados, &QAbstractItemView::activated, this, &DlgProyectosSolucion::Abre);
        // An edit in the tree of open boxes changes a box directly, without passing through the
        // solution. The solution's signal is therefore emitted from here, so that its listeners
        // learn of the change.
        connect(m_pAbiertos, &QAbstractItemModel::dataChanged, this, [this](QModelIndex const &index) {
            AvisaCarpetasNuevas(m_pAbiertos->GetCaja(index));
            emit m_solucion.cajasCambiadas();
        });
    }

private:
    // Adds a label and a tree below what the dialog already holds. The layout makes the dialog
    // their parent, so they are deleted with it.
    VCTreeView *AddArbol(QString const &szTitulo, QAbstractItemModel *pModel)
    {
        auto *pArbol = new VCTreeView;
        // Must come before the header settings: the header has no sections until a model is set,
        // and the modes below are given to sections 0 and 2. A model passed here therefore needs
        // at least three columns.
        pArbol->setModel(pModel);
        pArbol->setItemDelegate(new VCDelegadoNombre(pArbol));
        // Off because column 0 takes the spare width instead.
        pArbol->header()->setStretchLastSection(false);
        pArbol->header()->setDefaultSectionSize(130);
        pArbol->header()->setSectionResizeMode(0, QHeaderView::Stretch);
        pArbol->header()->setSectionResizeMode(2, QHeaderView::ResizeToContents);
        layout()->addWidget(new QLabel(szTitulo));
        layout()->addWidget(pArbol);
        return pArbol;
    }

    void ListaAbiertos()
    {
        // The list is always rebuilt from nothing, so a box that was already listed doesn't appear
        // twice.
        m_pAbiertos->Reinit();
        for (VCMapCaja *pCaja : m_solucion.GetCajas()) {
            if (!pCaja->m_bCreadaPorScript)              // the model adds those itself
                m_pAbiertos->AddCaja(pCaja);
        }
    }

    void Abre(QModelIndex const &index)
    {
        // Null for a row that stands for no box. The tests below run in order: there must be a
        // header, the box must not be open already, and loading it must succeed. Only then has the
        // list of open boxes changed.
        VCMapCaja const *pCabecera = m_pGuardados->GetCaja(index);
        if (pCabecera && !GetEstibador()->GetCaja(pCabecera->m_szID) && m_solucion.CargaCaja(pCabecera))
            ListaAbiertos();
        update();
    }

    VCSolucionAbierta &m_solucion;
    // Both models have the dialog as parent and are created before the constructor's body runs,
    // which uses them at once.
    VCDirSitioModel *m_pGuardados = new VCDirSitioModel(this);
    VCEstibadorModel *m_pAbiertos = new VCEstibadorModel(this);
};

// Returns the places of inherited boxes that are missing, from the last to the first.
QList<int> GetHerenciasPerdidas(VCMapCaja const *pCaja)
{
    // The lists of IDs and of boxes match by position, and value() gives null also beyond the end
    // of the shorter one. Example: with IDs A, B, C and only A loaded, positions 1 and 2 are
    // missing and the result is 2, 1.
    QList<int> anPosiciones;
    for (int n = 0; n < pCaja->m_aIDCajasHeredadas.size(); n++) {
        if (!pCaja->m_aCajasHeredadas.value(n))
            anPosiciones.prepend(n);
    }
    return anPosiciones;
}

// Removes inherited boxes that are missing, after asking. The properties dialog keeps
// them, as they may be missing only here and now.
void QuitaHerenciasPerdidas(VCVentanaEntorno &v)
{
    VCMapCaja *pCaja = v.GetCajaActual();
    // The positions are worked out once, before the loop. Going from the last to the first keeps
    // them valid: removing position 2 doesn't move position 1, whereas removing 1 first would turn
    // 2 into 1. A refused removal moves nothing.
    for (const int nPosicion : GetHerenciasPerdidas(pCaja)) {
        // Both names are passed in one call of arg(), so a name that itself contains "%2" isn't
        // replaced again.
        const QString szPregunta = Drafton::tr("No se encuentra el proyecto %1. ¿Ha de dejar %2 de heredar de él?")
                                       .arg(pCaja->m_aNombresCajasHeredadas.value(nPosicion), pCaja->m_szNombre);
        if (QMessageBox::question(&v, pCaja->m_szNombre, szPregunta) != QMessageBox::Yes)
            continue;
        pCaja->RemoveCajaHeredada(nPosicion);
        pCaja->SetModified();
    }
    // Runs once after all the questions, even if each was answered with no.
    v.GetSolucion().OnHerenciaCambiada();
}

void AddComandosProyectos(VCVentanaEntorno &v)
{
    using C = VCComando;
    v.AddComando({C::eSolucion, 120, Drafton::tr("Pro&yectos de la solución..."), nullptr, {}, C::eConSolucion,
                  [&v] { DlgProyectosSolucion(v).exec(); }});
    v.AddComando({C::eProyecto, 0, Drafton::tr("Nuevo proyecto de da&tos..."), "mc_db", {}, C::eConSolucion,
                  [&v] { NuevoProyecto(v, VCMapCaja::CajaDatos); }, {}, C::eEnCajas});
    v.AddComando({C::eProyecto, 10, Drafton::tr("Nuevo proyecto de &aplicación..."), "mc_app", {}, C::eConSolucion,
                  [&v] { NuevoProyecto(v, VCMapCaja::CajaAplicacion); }, {}, C::eEnCajas});
    v.AddComando({C::eProyecto, 900, Drafton::tr("Pr&opiedades del proyecto..."), "tg_propiedades", {}, C::eConCaja,
                  [&v] { PropiedadesProyecto(v, v.GetCajaActual()); }, {}, C::eEnCajas});
    // The test reads the current box without checking for null, so it needs the condition
    // eCajaEditable to be met first. The command is offered only while some inherited box is
    // missing.
    v.AddComando({C::eProyecto, 910, Drafton::tr("&Quitar herencias perdidas..."), nullptr, {}, C::eCajaEditable,
                  [&v] { QuitaHerenciasPerdidas(v); }, [&v] { return !GetHerenciasPerdidas(v.GetCajaActual()).isEmpty(); }});
    // Only a box stored in the solution's own site can be deleted; one that comes from another
    // site can be current, but the command stays off for it.
    v.AddComando({C::eProyecto, 920, Drafton::tr("E&liminar proyecto..."), "tg_delete", {}, C::eConCaja,
                  [&v] { v.GetSolucion().EliminaCaja(v.GetCajaActual()); },
                  [&v] { return v.GetCajaActual()->m_pSitio == v.GetSolucion().GetSitio(); }, C::eEnCajas});
}

const VCExtension extensionProyectos(510, AddComandosProyectos);
}
