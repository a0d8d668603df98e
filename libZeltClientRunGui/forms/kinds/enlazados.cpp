#include "forms/widgets/vboundfieldeditbrowser.h"
#include "tipocontrolformulario.h"

using F = VCPVControlFormulario;

static VBoundFieldEdit *Edit(QWidget *p) { return GetEditor<VBoundFieldEdit>(p); }

QWidget *Enlazado::Crea(VCControlVivo const &c)
{
    QWidget *pWidget;
    VBoundFieldEdit *pEdit = CreaEditor<VBoundFieldEdit, VBoundFieldEditBrowser>(c, pWidget);
    pEdit->Init(c.pControl, c.formulario.GetProcesadorInterno());
    QObject::connect(pEdit, &VBoundFieldEdit::valueChanged, c.formulario.GetConexiones(), [c, pEdit] { c.Cambiado(F::eRetardable, pEdit); });
    return pWidget;
}

bool Enlazado::Es(QWidget *pWidget) { return Edit(pWidget); }

void Enlazado::Muestra(VCControlVivo const &c)
{
    if (!Edit(c.pWidget)->EstaTecleando())
        Edit(c.pWidget)->SetFicha(c.formulario.GetFichaDelControl(c.nControl));
}

void Enlazado::Limpia(QWidget *pWidget) { Edit(pWidget)->SetFicha(nullptr); }

QVariant Enlazado::Contenido(QWidget *pWidget)
{
    QVariant valor;
    Edit(pWidget)->GetDatoCampoFicha(valor);
    return valor;
}

void Enlazado::Recoge(VCControlVivo const &c)
{
    if (c.formulario.isControlCampoPunteroTablaEstatica(c.pControl)) {
        VCDato dato;
        Edit(c.pWidget)->GetDatoCampoFicha(dato);
        c.Escribe(dato);
    } else if (VCClientFicha *pFicha = c.formulario.GetFichaDelControl(c.nControl)) {
        Edit(c.pWidget)->GetFichaMaestro(pFicha);
        emit c.formulario.contenidoChanged();
    }
}

void Enlazado::SoloLectura(QWidget *pWidget, bool bSoloLectura) { PonSoloLectura<VBoundFieldEdit, VBoundFieldEditBrowser>(pWidget, bSoloLectura); }

void Enlazado::Termina(QWidget *pWidget)
{
    if (VBoundFieldEdit *pEdit = Edit(pWidget))
        pEdit->onEditingFinished();
}
