/*
 * Shows a control's text as the title of a group box or in a label. The tables have no functions
 * for reading, so nothing flows back into the record.
 */
#include "catalogue/dictionary/campo.h"
#include "forms/widgets/vgroupbox.h"
#include "forms/widgets/vlabel.h"
#include "tipocontrolformulario.h"

// --- Group box ---

static QWidget *CreaGrupo(VCControlVivo const &c) { return c.Viste(new VGroupBox(&c.formulario)); }

static void MuestraGrupo(VCControlVivo const &c)
{
    auto *pGrupo = static_cast<VGroupBox *>(c.pWidget);
    const QString szTexto = c.Texto();
    if (pGrupo->title() != szTexto)
        pGrupo->setTitle(szTexto);
}

static void LimpiaGrupo(QWidget *p) { static_cast<VGroupBox *>(p)->setTitle(QString()); }

// --- Labels ---

static QWidget *CreaRotulo(VCControlVivo const &c) { return c.Viste(new VLabel(&c.formulario)); }

static void MuestraTextoEstatico(VCControlVivo const &c)
{
    auto *pRotulo = static_cast<VLabel *>(c.pWidget);
    const QString szTexto = c.Texto();
    if (pRotulo->text() == szTexto)
        return;
    // A Qt label guesses the format of its text, so angle brackets typed into a plain text field
    // could be taken for markup. Such fields therefore go through SetTextoLlano().
    if (EsCampoDeTextoLlano(GetCampoFinalFormula(GetContenidoControl(c.pControl), GetMapTablaDelControl(c.pControl))))
        pRotulo->SetTextoLlano(szTexto);
    else
        pRotulo->setText(szTexto);
}

static void LimpiaTextoEstatico(QWidget *p) { static_cast<VLabel *>(p)->clear(); }

const VCTipoControlFormulario _formCajaDeGrupo {CreaGrupo, MuestraGrupo, LimpiaGrupo};
const VCTipoControlFormulario _formTextoEstatico {CreaRotulo, MuestraTextoEstatico, LimpiaTextoEstatico};
// This kind is just created: its table has no function that would show or clear a text later.
const VCTipoControlFormulario _formNombreDeCampo {CreaRotulo};
