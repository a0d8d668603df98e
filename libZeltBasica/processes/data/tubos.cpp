/*
 * Runs pipes, which turn one record or a whole list into new records of another table. The source
 * processor evaluates the formulas that fill a destination record, and the record is then stored
 * inside a transaction. For a list, VCTrasvase holds what the steps share: one destination record
 * reused for every row, the optional master, the values requested from the user and the list of
 * stored records. Questions to the user come before the call that may open a transaction, so a
 * transaction opened here doesn't wait for an answer.
 */
#include "tubos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/data/tuboficha.h"
#include "catalogue/data/tubolista.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vcformula.h"
#include "model/values/vccampoobjeto.h"
#include "processes/vcintento.h"
#include "processes/vclatido.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "vcfichadatos.h"
#include "vcprocesadorfichadatos.h"
#include "vcprocesadorlistadatos.h"
#include <QImage>

namespace {
// The formulas (capilares) that fill the fields of the new records.
class VCCapilares
{
public:
    // Keeps pointers to the formulas in capilares, so that list must outlive this object.
    VCCapilares(VCListaIdFormulas const &capilares, VCMapObjeto const *pTabla);
    void Llena(VCFicha &destino, VCProcesador &origen) const;

private:
    struct Capilar {
        int nCampo;
        VCFormula const *pFormula;
        QString szRutaDibujo;                             // path of a picture field: formulas can't return pictures; else null
    };
    std::vector<Capilar> m_capilares;
};

// Data of a running list pipe.
struct VCTrasvase
{
    VCTrasvase(VCMapObjeto const *pTubo, VCProcesador &contexto);
    // The context must be a list processor and the destination table accessible. An inaccessible
    // table shows up as a null m_pRegistro, not as a null pDestino.
    bool Puede() const { return pOrigen && pDestino->m_pRegistro; }
    void Copia(unsigned int nTransaccion);
    // Gives the destination record and the list away, so it must be the last call on this object.
    VCProcesador *Acaba() { return VCProcesadorListaDatos::CreaCon(pDestino.release(), std::move(pNuevas)); }

    VCMapObjeto const *const pTubo;
    VCProcesadorListaDatos *const pOrigen;
    std::unique_ptr<VCFichaDatos> pDestino;
    // -1: no linked field, so Copia() doesn't set a master.
    int nCampoEnlazado = -1;
    VCFicha *pMaestro = nullptr;                          // master of all new records; not owned
    VCFicha *pPedida = nullptr;                           // values from the user for all new records; not owned
    // Records stored by the latest attempt of Copia().
    std::unique_ptr<VCTabladir> pNuevas;
};
}

// The cast is to a reference: a context that isn't a VCConEntorno throws std::bad_cast instead of
// giving null.
static VCEntornoDatos &EntornoDelTubo(VCProcesador &contexto)
{
    return *dynamic_cast<VCConEntorno &>(contexto).GetEntorno();
}

// The callers take null as "no form" and skip the question.
static VCMapObjeto const *FormularioDelTubo(VCIdentificadorRef const &formulario)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, formulario);
}

// Calls trabaja in the context's transaction or, if none is open, in a new one. The new
// one is rolled back if trabaja returns false.
static bool EnTransaccionDelTubo(VCMapObjeto const *pTubo, VCProcesador &contexto, std::function<bool(unsigned int)> const &trabaja)
{
    // Whoever opened this transaction decides about it: a false result is only passed on, without
    // a rollback here.
    if (const unsigned int nTransaccion = contexto.GetProcesadorPrincipal()->m_nTransaccion)
        return trabaja(nTransaccion);
    bool bHecho = false;
    return contexto.EjecutaTrabajo(pTubo->GetNombre(), [&] {
        // The work can run more than once, so each attempt sets the result again. In the end both
        // EjecutaTrabajo() and the last attempt must have succeeded.
        bHecho = trabaja(contexto.ControlTransaccion());
        if (!bHecho) {
            contexto.PierdeTransaccion();
            VCIntento::Pierde(contexto.GetProcesadorPrincipal()->m_nTransaccion);
        }
    }) && bHecho;
}

// --- Formulas of the fields --------------------------------------------------------------------------------------------

VCCapilares::VCCapilares(VCListaIdFormulas const &capilares, VCMapObjeto const *pTabla)
{
    // The first entry decides for the whole list. If it has no identifier, formula i belongs to
    // field i; otherwise each entry is looked up by its identifier.
    const bool bPorPosicion = !capilares.isEmpty() && capilares.first().first.IsEmpty();
    for (int i = 0; i < capilares.size(); i++) {
        const int nCampo = bPorPosicion ? i : pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, capilares.at(i).first);
        VCMapObjeto const *pCampo = nCampo >= 0 ? GetCampo(pTabla, nCampo) : nullptr;
        VCFormula const &formula = capilares.at(i).second;
        // A skipped entry leaves its field as it is, but still counts as a position: with an empty
        // second formula, field 1 is untouched and the third formula still fills field 2.
        if (!pCampo || formula.IsEmpty())
            continue;
        // For a picture field the formula isn't evaluated. Its compact text without the first
        // character serves as the path to the source field.
        const bool bDibujo = GetTipoCampo(pCampo) == EMITipoCampo::Objeto && GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::Dibujo;
        m_capilares.push_back({nCampo, &formula, bDibujo ? formula.GetTextoCompacto().mid(1) : QString()});
    }
}

void VCCapilares::Llena(VCFicha &destino, VCProcesador &origen) const
{
    for (Capilar const &capilar : m_capilares) {
        // Tests for null, not for empty, because the constructor marks ordinary fields with a null
        // QString.
        if (capilar.szRutaDibujo.isNull()) {
            destino.SetCampo(capilar.nCampo, origen.CalcularFormula(*capilar.pFormula));
            continue;
        }
        VCIdentificadorPrimario idCampo;
        // The path can end in another record than the source's own, so the picture is taken from
        // the record returned here, under the identifier stored in idCampo. If the record or the
        // picture is missing, the destination field isn't touched.
        VCFicha const *pDuena = origen.GetFicha() ? origen.GetFicha()->LoadCampoObjeto(capilar.szRutaDibujo, idCampo) : nullptr;
        if (VCCampoObjeto const *pDibujo = pDuena ? pDuena->m_pRegistro->GetCampoObjeto(idCampo) : nullptr)
            destino.SetCampo(capilar.nCampo, pDibujo->GetImage());
    }
}

// --- One record --------------------------------------------------------------------------------------------------------

VCProcesador *EjecutarTuboFicha(VCMapObjeto const *pTubo, VCProcesador &contexto, bool &bOK, VCPreguntaTubo const &pregunta)
{
    // Stays false on every early return; only the result of the transaction can set it.
    bOK = false;
    VCEntornoDatos &entorno = EntornoDelTubo(contexto);
    std::unique_ptr<VCFichaDatos> pNueva(entorno.CreaFicha(GetTablaDestinoTuboFicha(pTubo)));
    if (!pNueva->m_pRegistro)
        return nullptr;
    // Filled before the form is shown, so the user starts from the calculated values and has the
    // last word.
    VCCapilares(GetFormulasResolucionCamposEnDestinoTuboFicha(pTubo), pNueva->GetMapTabla()).Llena(*pNueva, contexto);
    std::unique_ptr<VCProcesadorFichaDatos> pDestino(entorno.CreaProcesadorFicha(pNueva.release()));
    VCMapObjeto const *pFormulario = FormularioDelTubo(GetFormularioDestinoTuboFicha(pTubo));
    if (pFormulario && !(pregunta && pregunta(pFormulario, *pDestino)))
        return nullptr;
    bOK = EnTransaccionDelTubo(pTubo, contexto, [&](unsigned int nTransaccion) { return VCProcesador::Escribe(*pDestino->GetFicha(), &VCFicha::Agregar, nTransaccion); });
    // Also returned if storing has failed, so a caller must look at bOK and not only at the
    // pointer. A list pipe returns null in that case.
    return pDestino.release();
}

// --- A list ------------------------------------------------------------------------------------------------------------

VCTrasvase::VCTrasvase(VCMapObjeto const *pTubo, VCProcesador &contexto)
    : pTubo(pTubo)
    , pOrigen(qobject_cast<VCProcesadorListaDatos *>(&contexto))
    , pDestino(EntornoDelTubo(contexto).CreaFicha(GetTablaDestinoTuboLista(pTubo)))
{
    // The lookup needs the table of the destination record, which an unusable pipe may not have.
    if (Puede())
        nCampoEnlazado = pDestino->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetCampoEnlazadoEnDestinoTuboLista(pTubo));
}

// Uses the same field numbers in both records, so they must belong to the same table. Fields that
// the user left empty are skipped and keep the initial contents of destino.
static void CopiaCamposPedidos(VCFicha &pedida, VCFicha &destino)
{
    VCMapObjeto const *pTabla = pedida.m_pRegistro->GetMapTabla();
    for (int i = 0; i < NumeroCampos(pTabla); i++) {
        if (!EsCampoIndexable(GetTipoCampo(pTabla, i)) || pedida.IsEmpty(i))
            continue;
        VCDato dato;
        pedida.GetCampo(i, dato);
        destino.SetCampo(i, dato);
    }
}

// Each later step overwrites the earlier ones: initial contents, values from the user, formulas,
// link to the master. A field with initial value 1, user value 5 and a formula that gives 7 is
// stored as 7; without the formula it is stored as 5.
void VCTrasvase::Copia(unsigned int nTransaccion)
{
    const VCCapilares capilares(GetFormulasResolucionCamposEnDestinoTuboLista(pTubo), pDestino->GetMapTabla());
    pNuevas = std::make_unique<VCTabladir>();             // each attempt needs a new list
    unsigned int nLeidas = 0;
    for (unsigned int i = 0; i < pOrigen->GetTabladir().GetCuenta(); i++) {
        VCLatido::Late();
        // OptimizaLecturas() returns the position up to which it has prepared the rows. If it
        // returns 50 for row 0, the next call comes at row 50.
        if (i >= nLeidas)
            nLeidas = pOrigen->OptimizaLecturas(i);
        // A row that can't be read is left out and the loop goes on with the next one.
        if (!VCProcesador::Sigue(pOrigen->GetFicha()->Lee(pOrigen->GetTabladir().GetDir(i))))
            continue;
        // The same record serves for all rows. Without this reset, a field that has no formula
        // would keep the value of the previous row.
        if (UsarContenidoInicialEnDestinoTuboLista(pTubo))
            pDestino->InitContenidos();
        else
            pDestino->Init();
        if (pPedida)
            CopiaCamposPedidos(*pPedida, *pDestino);
        capilares.Llena(*pDestino, *pOrigen);
        if (pMaestro && nCampoEnlazado >= 0)
            pDestino->SetMaestro(nCampoEnlazado, pMaestro);
        // Only stored records enter the list; a refused one doesn't stop the others.
        if (VCProcesador::Escribe(*pDestino, &VCFicha::Agregar, nTransaccion))
            pNuevas->Add(pDestino->GetDir());
    }
}

VCProcesador *EjecutarTuboLista(VCMapObjeto const *pTubo, VCProcesador &contexto, bool &bOK, VCPreguntaTubo const &pregunta)
{
    bOK = false;
    VCTrasvase trasvase(pTubo, contexto);
    if (!trasvase.Puede())
        return nullptr;
    // These processors own the records that trasvase points to, so they must live until Copia()
    // has finished.
    std::unique_ptr<VCProcesadorFichaDatos> pMaestro, pPedida;
    VCEntornoDatos &entorno = EntornoDelTubo(contexto);
    VCMapObjeto const *pDeMaestro = EsAltaDeMaestroEnDestinoTuboLista(pTubo) ? FormularioDelTubo(GetFormularioTablaMaestraTuboLista(pTubo)) : nullptr;
    // Without the option, the form or a new master record, the pipe goes on and creates no master.
    if (VCFicha *pNuevo = pDeMaestro ? trasvase.pDestino->CrearFichaMaestro(GetCampoEnlazadoEnDestinoTuboLista(pTubo)) : nullptr) {
        pMaestro.reset(entorno.CreaProcesadorFicha(static_cast<VCFichaDatos *>(pNuevo)));
        // Must come before the question, so that the form shows the initial contents and doesn't
        // lose what the user enters.
        pNuevo->InitContenidos();
        if (!pregunta || !pregunta(pDeMaestro, *pMaestro))
            return nullptr;
        trasvase.pMaestro = pNuevo;
    }
    if (VCMapObjeto const *pDeDatos = FormularioDelTubo(GetFormularioPeticionDatosDestinoTuboLista(pTubo))) {
        // An empty record collects the answers once; Copia() then applies them to every new
        // record.
        pPedida.reset(entorno.CreaProcesadorFicha(trasvase.pDestino->CreaVacia()));
        if (!pregunta || !pregunta(pDeDatos, *pPedida))
            return nullptr;
        trasvase.pPedida = pPedida->GetFicha();
    }
    bOK = EnTransaccionDelTubo(pTubo, contexto, [&](unsigned int nTransaccion) {
        // The master is stored first because the new records link to it. If it is refused, nothing
        // is copied and a transaction opened here is rolled back.
        if (trasvase.pMaestro && !VCProcesador::Escribe(*trasvase.pMaestro, &VCFicha::Agregar, nTransaccion))
            return false;
        trasvase.Copia(nTransaccion);
        return true;
    });
    return bOK ? trasvase.Acaba() : nullptr;
}

// Asks the user nothing, even if the pipe has forms. pMaestro is only linked to the new records,
// not written here, and stays the caller's. Null means that the pipe couldn't run or its
// transaction failed.
VCProcesador *EjecutarObjetoTuboListaInducido(VCMapObjeto const *pTubo, VCProcesador *pContexto, VCFicha *pMaestro)
{
    VCTrasvase trasvase(pTubo, *pContexto);
    trasvase.pMaestro = pMaestro;
    const bool bHecho = trasvase.Puede() && EnTransaccionDelTubo(pTubo, *pContexto, [&](unsigned int nTransaccion) {
        trasvase.Copia(nTransaccion);
        return true;
    });
    return bHecho ? trasvase.Acaba() : nullptr;
}
