/*
 * Renders a form into a pixmap, one record at a time. The constructor examines the form's controls
 * once, to learn whether the form can be kept between records and which fields it shows.
 * FaltaAlgo() goes through these fields, so that a caller can postpone Pinta() until their data
 * are there. Pinta() moves the kept form to the record or lets Abre() create one.
 */
#include "vcselloformulario.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/forms/control.h"
#include "formula/vcformula.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include <QScopedValueRollback>

VCSelloFormulario::VCSelloFormulario(VCMapObjeto const *pFormulario)
    : m_pObjeto(pFormulario)
    , m_bReutilizable(!pFormulario->GetNumeroObjetos(EMITipoMapObjeto::EventoConnect))
{
    VCIdentificadorRef tabla;
    pFormulario->GetOrigen(tabla);
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
    QList<VCMapObjeto const *> controles;
    pFormulario->GetObjetos(EMITipoMapObjeto::Control, controles);
    for (VCMapObjeto const *pControl : qAsConst(controles)) {
        const EMITipoControl eTipo = GetTipoControl(pControl);
        if (ContieneSubformulariosControl(pControl) || eTipo == EMITipoControl::AreaDeScroll || eTipo == EMITipoControl::VistaDeDatos)
            m_bReutilizable = false;
        VCFormula const &contenido = GetFormulaContenidoControl(pControl);
        const bool bCampo = contenido.GetClase() == VCFormula::eCampo || contenido.GetClase() == VCFormula::eRutaCampo;
        // Only controls that show a field directly are noted, and not those with an extension
        // record of their own.
        if (pTabla && bCampo && GetIDFichaExtensionControl(pControl).IsEmpty())
            m_campos.emplace_back(pTabla, contenido.GetTextoCompacto().mid(1));
    }
}

VCSelloFormulario::~VCSelloFormulario() = default;

bool VCSelloFormulario::FaltaAlgo(VCProcesadorListaClient &lista, VCClientFicha *pFicha, int nLugar) const
{
    bool bFalta = false;
    for (VCCampoLista const &campo : m_campos) {
        bool bPendiente = false;
        VCClientFicha *pDuena = campo.Llega(lista, pFicha, nLugar, 0, bPendiente);
        // Doesn't stop at the first missing value, so that one call requests what the other fields
        // lack, too.
        bFalta |= bPendiente || (pDuena && campo.EsObjeto() && !campo.CargaObjeto(*pDuena, lista, nLugar, 0));
    }
    return bFalta;
}

bool VCSelloFormulario::Abre(VCProcesadorListaClient &lista, unsigned int nDir)
{
    std::unique_ptr<VCProcesadorFichaClient> pFicha(static_cast<VCProcesadorFichaClient *>(lista.CrearProcesadorFichaMismaTabla()));
    pFicha->InitObjetoMain(m_pObjeto);
    if (!pFicha->GetFicha()->Leer(nDir))
        return false;
    auto pFormulario = std::make_unique<VCPVControlFormulario>();
    pFormulario->m_bSubformularioEnDialogo = true;        // neither locks nor saves
    pFormulario->setFrameShape(QFrame::NoFrame);
    if (!pFormulario->InitOrigenFicha(pFicha.release()))
        return false;
    pFormulario->stopTimer();
    // Stored only after a successful start, so Pinta() never finds a form that has refused.
    m_pFormulario = std::move(pFormulario);
    return true;
}

QPixmap VCSelloFormulario::Pinta(VCProcesadorListaClient &lista, unsigned int nDir, QSize const &size, qreal dEscala)
{
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);      // the user didn't ask for the picture
    const VCMainSucursalRunData::SoloMuestra muestra;
    if (m_pFormulario)
        m_pFormulario->SetDir(nDir);
    else if (!Abre(lista, nDir))
        return QPixmap();
    QPixmap dibujo;
    // The form may have stayed at another record. A null picture is better than that of the wrong
    // record.
    if (m_pFormulario->GetDir() == nDir && !size.isEmpty()) {
        // The size is in logical pixels: 200 x 100 with a scale of 1.5 needs 300 x 150 real ones.
        dibujo = QPixmap(size * dEscala);
        dibujo.setDevicePixelRatio(dEscala);
        m_pFormulario->setFixedSize(size);
        m_pFormulario->render(&dibujo);
    }
    if (!m_bReutilizable)
        m_pFormulario.reset();
    return dibujo;
}
