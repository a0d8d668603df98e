/*
 * Shows images in a form, both those of the application and those stored in a record. The plain
 * picture and SVG widgets have just a creating function, while an animation follows the file name
 * that the control yields. The editable picture has two sources: the icon of a static table's
 * item, or the picture object to which the control's field path leads. Edits go back through
 * ControlToFicha(), and image cache keys tell pictures apart without comparing pixels.
 */
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "editviews/image/vimageedit.h"
#include "forms/widgets/vlabel.h"
#include "forms/widgets/vsvgwidget.h"
#include "model/values/vccampoobjeto.h"
#include "records/vcclientficha.h"
#include "records/vcregistro.h"
#include "shell/widgets/vimagewidget.h"
#include "tipocontrolformulario.h"
#include <QMovie>

using F = VCPVControlFormulario;

// --- Pictures of the application ---------------------------------------------------------------------------------------

static QWidget *CreaDibujo(VCControlVivo const &c) { return c.Viste(new VImageWidget(&c.formulario)); }
static QWidget *CreaSvg(VCControlVivo const &c) { return c.Viste(new VSvgWidget(&c.formulario)); }

static QWidget *CreaPelicula(VCControlVivo const &c)
{
    auto *pRotulo = new VLabel(&c.formulario);
    // QLabel doesn't take ownership of its movie, so the label is made the parent and deletes it.
    pRotulo->setMovie(new QMovie(pRotulo));
    return pRotulo;
}

static void MuestraPelicula(VCControlVivo const &c)
{
    QMovie *pPelicula = static_cast<VLabel *>(c.pWidget)->movie();
    const QString szFichero = c.Texto();
    // A movie that already has this file goes on undisturbed; restarting it at each update would
    // throw it back to the first frame.
    if (!pPelicula || pPelicula->fileName() == szFichero)
        return;
    pPelicula->stop();
    pPelicula->setFileName(szFichero);
    pPelicula->start();
}

static void LimpiaPelicula(QWidget *p)
{
    if (QMovie *pPelicula = static_cast<VLabel *>(p)->movie()) {
        pPelicula->stop();
        // Also forgets the name. MuestraPelicula() would otherwise find the same file name later,
        // return early and leave the movie stopped.
        pPelicula->setFileName(QString());
    }
}

const VCTipoControlFormulario _formDibujo {CreaDibujo};
const VCTipoControlFormulario _formImagenSvg {CreaSvg};
const VCTipoControlFormulario _formPelicula {CreaPelicula, MuestraPelicula, LimpiaPelicula};

// --- Pictures of the record, and icons of static tables ----------------------------------------------------------------

static VImageEdit *EditDibujo(QWidget *p) { return static_cast<VImageEdit *>(p); }

static QWidget *CreaObjetoDibujo(VCControlVivo const &c)
{
    auto *pEdit = c.Viste(new VImageEdit(&c.formulario, true, Qt::AlignRight));
    // An icon belongs to the static table and not to the record, so it can't be edited here even
    // if the control allows changes.
    pEdit->setReadOnly(c.EsSoloLectura() || c.formulario.isControlCampoIconoTablaEstatica(c.pControl));
    VImageWidget *pDibujo = pEdit->GetImageWidget();
    const bool bMenu = GetTipoMenuContextoControl(c.pControl) != EMITipoMenuContexto::Ninguno;
    pDibujo->setContextMenuPolicy(bMenu ? Qt::ActionsContextMenu : Qt::NoContextMenu);
    pDibujo->installEventFilter(&c.formulario);
    QObject::connect(pEdit, &VImageEdit::imageChanged, c.formulario.GetConexiones(), [c, pDibujo] { c.Cambiado(F::eAlMomento, pDibujo); });
    return pEdit;
}

// Returns the icon of the static table's item to which a field points. szRuta leads through this field.
static QImage IconoDeItem(VCClientFicha &ficha, QString const &szRuta)
{
    const VCClientFicha::VCTramoRuta tramo = ficha.SigueRuta(szRuta);
    VCMapObjeto const *pCampo = GetCampoByIDPrimario(tramo.pFicha->m_pRegistro->GetMapTabla(), tramo.idCampo);
    if (tramo.bEntera || !pCampo || GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Estatica)
        return QImage();
    VCMapObjeto const *pEstatica = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo));
    QString szItem;
    // The pointer field holds the identifier of the item, which then serves to look up the image.
    // A missing table or image yields an empty QImage.
    tramo.pFicha->GetCampo(tramo.GetNumeroCampo(), szItem);
    VCImagen const *pImagen = pEstatica ? GetImagenItemTablaEstatica(pEstatica, VCIdentificadorPrimario(szItem)) : nullptr;
    return pImagen ? pImagen->GetImage() : QImage();
}

static void MuestraObjetoDibujo(VCControlVivo const &c)
{
    VCClientFicha *pFicha = c.formulario.GetFichaDelControl(c.nControl);
    VCFormula const &contenido = GetFormulaContenidoControl(c.pControl);
    const int nClase = contenido.GetClase();
    // Drops the first character of the compact text, so that "xABC" gives "ABC". The result is
    // used as a path only once nClase has shown that the formula is a field or a field path.
    const QString szRuta = contenido.GetTextoCompacto().mid(1);
    if (!pFicha || (nClase != VCFormula::eCampo && nClase != VCFormula::eRutaCampo)) {
        EditDibujo(c.pWidget)->SetImage(QImage());
        return;
    }
    if (c.formulario.isControlCampoIconoTablaEstatica(c.pControl)) {
        EditDibujo(c.pWidget)->SetImage(IconoDeItem(*pFicha, szRuta));
        return;
    }
    VCIdentificadorPrimario idCampo;
    VCFicha *pDuena = pFicha->LoadCampoObjeto(szRuta, idCampo);
    VCCampoObjeto const *pObjeto = pDuena ? pDuena->m_pRegistro->GetCampoObjeto(idCampo) : nullptr;
    const bool bDibujo = pObjeto && pObjeto->GetTipo() == EMITipoCampoObjeto::Dibujo && !pObjeto->IsEmpty();
    // Decodes the picture only if it has changed.
    const QByteArray bytes = bDibujo ? pObjeto->GetContenido().GetBytes() : QByteArray();
    // Pairs the stored bytes with the key of the image now on screen. The bytes differ when the
    // record's picture has changed, the key when something else, such as LimpiaObjetoDibujo(), has
    // replaced the image. Either difference leads to a new decode.
    const QVariantList dado {bytes, EditDibujo(c.pWidget)->GetImage().cacheKey()};
    if (c.pWidget->property("dibujoDado") == dado)
        return;
    EditDibujo(c.pWidget)->SetImage(bDibujo ? pObjeto->GetImage() : QImage());
    // Reads the key again, because SetImage() has just put in an image with its own key. With the
    // earlier key, the next update would decode the same picture once more.
    c.pWidget->setProperty("dibujoDado", QVariantList {bytes, EditDibujo(c.pWidget)->GetImage().cacheKey()});
}

static void LimpiaObjetoDibujo(QWidget *p) { EditDibujo(p)->SetImage(QImage()); }
static QVariant ContenidoObjetoDibujo(QWidget *p) { return EditDibujo(p)->GetImage().cacheKey(); }

static void RecogeObjetoDibujo(VCControlVivo const &c)
{
    c.formulario.ControlToFicha(c.pControl, EditDibujo(c.pWidget)->GetImage());
    EditDibujo(c.pWidget)->setModified(false);
}

static void SoloLecturaObjetoDibujo(QWidget *p, bool bSoloLectura) { EditDibujo(p)->setReadOnly(bSoloLectura); }

const VCTipoControlFormulario _formObjetoDibujo {CreaObjetoDibujo, MuestraObjetoDibujo, LimpiaObjetoDibujo, ContenidoObjetoDibujo, RecogeObjetoDibujo, SoloLecturaObjetoDibujo};
