#include "design/vcmapformulariocontroles.h"
#include "forms/widgets/vgroupbox.h"
#include "forms/widgets/vlabel.h"
#include "tipocontrolformulario.h"

// --- Group box ---

static QWidget *CreaGrupo(VCControlVivo const &c)
{
    auto *pGrupo = new VGroupBox(&c.formulario);
    pGrupo->setAlignment(int(GetAlineamientoQtControl(c.pControl)));
    pGrupo->setFlat(GetPlanoControl(c.pControl));
    return pGrupo;
}

static void MuestraGrupo(VCControlVivo const &c)
{
    auto *pGrupo = static_cast<VGroupBox *>(c.pWidget);
    const QString szTexto = c.Texto();
    if (pGrupo->title() != szTexto)
        pGrupo->setTitle(szTexto);
}

static void LimpiaGrupo(QWidget *p) { static_cast<VGroupBox *>(p)->setTitle(QString()); }

// --- Labels ---

static VLabel *CreaRotulo(VCControlVivo const &c)
{
    auto *pRotulo = new VLabel(&c.formulario);
    pRotulo->setAlignment(GetAlineamientoQtControl(c.pControl));
    VCMapFormularioControles().SetBordeQtControl(c.pControl, pRotulo);
    return pRotulo;
}

static QWidget *CreaTextoEstatico(VCControlVivo const &c)
{
    VLabel *pRotulo = CreaRotulo(c);
    pRotulo->setWordWrap(GetMultilineasControl(c.pControl));
    return pRotulo;
}

static QWidget *CreaNombreDeCampo(VCControlVivo const &c)
{
    VLabel *pRotulo = CreaRotulo(c);
    pRotulo->setText(GetNombreCampoControl(c.pControl));
    return pRotulo;
}

static void MuestraTextoEstatico(VCControlVivo const &c)
{
    auto *pRotulo = static_cast<VLabel *>(c.pWidget);
    const QString szTexto = c.Texto();
    if (pRotulo->text() != szTexto)
        pRotulo->setText(szTexto);
}

static void LimpiaTextoEstatico(QWidget *p) { static_cast<VLabel *>(p)->clear(); }

const VCTipoControlFormulario _formCajaDeGrupo {CreaGrupo, MuestraGrupo, LimpiaGrupo};
const VCTipoControlFormulario _formTextoEstatico {CreaTextoEstatico, MuestraTextoEstatico, LimpiaTextoEstatico};
const VCTipoControlFormulario _formNombreDeCampo {CreaNombreDeCampo};
