/*
 * Lays out a form by moving a cursor, m_x and m_y, over an area of it and creating controls at
 * that spot. Empieza and Ancho go down by the height of the last row plus a gap; Suelto and Sigue
 * go right by the width of what they place. The other methods build on these, so rows must be
 * added from top to bottom, and Sigue needs a row that has been started.
 */
#include "filas.h"
#include "catalogue/forms/subcontrol.h"

using K = EMITipoControl;

VCMapObjeto *Formulario(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre)
{
    return DeTabla(pCaja, EMITipoMapObjeto::Formulario, pszTabla, pszID, pszNombre);
}

// The page takes the ID and the names of the form it shows, so a separator can hold a given form
// once.
VCMapObjeto *Pagina(VCMapObjeto *pSeparador, VCMapObjeto const *pFormulario)
{
    VCMapObjeto *pSubcontrol = Nuevo(pSeparador, EMITipoMapObjeto::Subcontrol, pFormulario->GetIdentificador().GetBytes());
    pSubcontrol->SetNombres(pFormulario->GetNombres());
    SetFormularioSubcontrol(pSubcontrol, pFormulario->GetFullID());
    return pSubcontrol;
}

VCMapObjeto *ConId(VCMapObjeto *pControl, char const *pszID)
{
    pControl->SetIdentificador(Id(pszID), true);
    return pControl;
}

static VCMapObjeto *SinMargenes(VCMapObjeto *pLayout)
{
    for (auto pon : {SetMargenIzquierdoControl, SetMargenDerechoControl, SetMargenSuperiorControl, SetMargenInferiorControl})
        pon(pLayout, 0);
    return pLayout;
}

// The kind of object picks the command: what is neither a process nor an action counts as an event
// handler. The object must not be null.
Filas::Boton::Boton(char const *pszNombre, VCMapObjeto const *pObjeto)
    : pszNombre(pszNombre)
    , eComando(pObjeto->GetTipo() == EMITipoMapObjeto::Proceso  ? EMIComandosControl::EjecutarProceso
               : pObjeto->GetTipo() == EMITipoMapObjeto::Action ? EMIComandosControl::Accion
                                                                : EMIComandosControl::EjecutarManejadorDeEvento)
    , pObjeto(pObjeto)
{
}

// A form of 560 by 440 gives an area at (12, 12) of 536 by 416. The cursor starts one gap above
// it, at y = 6, so the first row lands on 12 and, if that is 24 high, the second on 42.
Filas::Filas(VCMapObjeto *pFormulario, int nAncho, int nAlto)
    : Filas(pFormulario, QRect(nMargen, nMargen, nAncho - 2 * nMargen, nAlto - 2 * nMargen))
{
    SetAnchoFormulario(pFormulario, nAncho);
    SetAltoFormulario(pFormulario, nAlto);
    SetTipoLayoutFormulario(pFormulario, EMITipoLayout::Vertical);
}

// Each returned Filas has its own cursor on the same form. With widths 200 and 300 from x = 12,
// the second column starts at 12 + 200 + 6 + 12 = 230. This object keeps nAlto as the height of
// its row, so its next row goes below the columns.
QList<Filas> Filas::Columnas(int nAlto, std::initializer_list<int> anchos)
{
    SetEspaciadoControl(Empieza(nAlto), 2 * nMargen);
    QList<Filas> columnas;
    for (const int nAncho : anchos) {
        const QRect zona(m_x, m_y, nAncho, nAlto);
        VCMapObjeto *pColumna = SinMargenes(Suelto(K::Layout, "", nAncho));
        SetTipoLayoutControl(pColumna, EMITipoLayout::Vertical);
        SetEspaciadoControl(pColumna, nEntre);
        columnas.append(Filas(m_pFormulario, zona));
        m_x += nMargen;
    }
    SetTipoEspaciadorControl(Suelto(K::Espaciador, "", Derecha() - m_x), EMITipoEspaciadorControl::Expandible);
    return columnas;
}

VCMapObjeto *Filas::Campo(K eTipo, char const *pszFormula, int nAncho)
{
    Empieza(24);
    if (eTipo == K::BotonDeCheck)                         // a check box shows its own name
        Suelto(K::Espaciador, "", nEtiqueta + nEntre);
    else
        Etiqueta(NewMapControlDeCampo(m_pFormulario, K::NombreDeCampo, CampoDe(pszFormula), pszFormula, m_x, m_y, nEtiqueta));
    return Sigue(eTipo, pszFormula, nAncho);
}

VCMapObjeto *Filas::Sigue(K eTipo, char const *pszFormula, int nAncho)
{
    const int nResto = Derecha() - m_x;
    VCMapObjeto *pControl = NewMapControlDeCampo(m_pFormulario, eTipo, CampoDe(pszFormula), pszFormula, m_x, m_y, -1);
    SetRectControl(pControl, m_x, m_y, nAncho ? nAncho : nResto, 24);
    SetAlineamientoVerticalControl(pControl, EMIAlineacionVerticalGeneric::Centrado);
    // A given width is also fixed in the layout; with 0 the control fills the rest of the row and
    // isn't held to that size.
    if (nAncho)
        SetAnchoEnLayoutControl(pControl, EMITipoRedimensionEnLayoutControl::Fijo);
    if (eTipo == K::EdicionNumerica && GetDecimalesCampo(CampoDe(pszFormula)))
        SetFormatoNumericoControl(pControl, EMITipoFormatoNumerico::Local);
    m_x += (nAncho ? nAncho : nResto) + nEntre;
    return pControl;
}

VCMapObjeto *Filas::CampoSi(char const *pszCondicion, K eTipo, char const *pszFormula, int nAncho)
{
    VCMapObjeto *pCampo = Campo(eTipo, pszFormula, nAncho);
    // The label gets the same condition, so that it doesn't stay behind when the control is
    // hidden.
    for (VCMapObjeto *pControl : {pCampo, m_pEtiqueta})
        SetCondicionVisibleControl(pControl, Formula(pszCondicion));
    return pCampo;
}

VCMapObjeto *Filas::Variable(K eTipo, char const *pszVariable, char const *pszTexto, int nAncho)
{
    Empieza(24);
    VCMapObjeto *pTexto = Suelto(K::TextoEstatico, pszTexto, nEtiqueta);
    // Suelto has already moved past the text, and Etiqueta will place it and move on again. Going
    // back puts the control at x = 138 instead of 264 when the area starts at 12.
    m_x = m_zona.x();
    Etiqueta(pTexto);
    VCMapObjeto *pControl = Suelto(eTipo, "", nAncho ? nAncho : Derecha() - m_x);
    SetContenidoControl(pControl, Formula(pszVariable));
    return pControl;
}

VCMapObjeto *Filas::Ancho(K eTipo, char const *pszNombre, int nAlto)
{
    m_y += m_nAlto + nEntre;
    m_nAlto = nAlto;
    m_x = m_zona.x();
    VCMapObjeto *pControl = Suelto(eTipo, pszNombre, Derecha() - m_x);
    SetAltoEnLayoutControl(pControl, EMITipoRedimensionEnLayoutControl::Proporcional);
    return pControl;
}

VCMapObjeto *Filas::Vista(QList<VCMapObjeto const *> const &objetos, int nAlto)
{
    VCMapObjeto *pControl = ConId(Ancho(K::VistaDeDatos, "", nAlto), "VISTA");
    QList<VCIdentificadorTotal> ids;
    for (VCMapObjeto const *pObjeto : objetos)
        ids.append(IdTotal(pObjeto));
    SetIdObjetosControl(pControl, ids);
    return pControl;
}

QList<VCMapObjeto *> Filas::Botones(std::initializer_list<Boton> botones)
{
    constexpr int nAnchoBoton = 110;
    Empieza(28);
    const int nBotones = int(botones.size()) * (nAnchoBoton + nEntre);
    // The spacer pushes the buttons to the right. Two of them take 2 * 116 = 232, so in an area
    // from 12 to 548 the spacer is 304 wide, the first button starts at 322 and the last ends at
    // 548.
    SetTipoEspaciadorControl(Suelto(K::Espaciador, "", Derecha() - nBotones - m_x), EMITipoEspaciadorControl::Expandible);
    QList<VCMapObjeto *> controles;
    for (Boton const &boton : botones) {
        VCMapObjeto *pBoton = Suelto(K::Boton, boton.pszNombre, nAnchoBoton);
        SetComandoControl(pBoton, boton.eComando);
        SetDefaultControl(pBoton, boton.eComando == EMIComandosControl::Aceptar);
        // A handler belongs to the form, so its short ID is enough; a process or an action needs
        // its kind and full ID.
        if (boton.pObjeto && boton.eComando == EMIComandosControl::EjecutarManejadorDeEvento)
            SetIDEventoComandoControl(pBoton, boton.pObjeto->GetIdentificador());
        else if (boton.pObjeto)
            SetIdObjetoComandoControl(pBoton, IdTotal(boton.pObjeto));
        controles.append(pBoton);
    }
    return controles;
}

void Filas::AceptarYCancelar()
{
    Botones({{"Aceptar|OK", EMIComandosControl::Aceptar}, {"Cancelar|Cancel", EMIComandosControl::Cancelar}});
}

VCMapObjeto *Filas::CampoDe(char const *pszFormula) const
{
    VCIdentificadorRef const &tabla = static_cast<VCMapObjDeTabla *>(m_pFormulario)->GetTablaAsociada();
    int nColumna = 0;
    // The first character, the # of the formula, is skipped. A field that isn't found stops the
    // program, so callers don't test for null.
    VCMapObjeto *pCampo = GetCampoByIDCompuesto(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla), pszFormula + 1, nColumna);
    if (!pCampo)
        qFatal("no field %s", pszFormula);
    return pCampo;
}

VCMapObjeto *Filas::Suelto(K eTipo, char const *pszNombre, int nAncho)
{
    VCMapObjeto *pControl = m_pFormulario->NewObjeto(EMITipoMapObjeto::Control);
    SetTipoControl(pControl, eTipo);
    pControl->SetNombres(Nombres(pszNombre));
    SetRectControl(pControl, m_x, m_y, nAncho, m_nAlto);
    m_x += nAncho + nEntre;
    return pControl;
}

VCMapObjeto *Filas::Empieza(int nAlto)
{
    m_y += m_nAlto + nEntre;
    m_nAlto = nAlto;
    m_x = m_zona.x();
    VCMapObjeto *pFila = SinMargenes(Suelto(K::Layout, "", m_zona.width()));
    SetTipoLayoutControl(pFila, EMITipoLayout::Horizontal);
    // Suelto has moved the cursor past the layout, which spans the whole width; the row's controls
    // have to start at its left edge.
    m_x = m_zona.x();
    return pFila;
}

void Filas::Etiqueta(VCMapObjeto *pEtiqueta)
{
    m_pEtiqueta = pEtiqueta;
    SetRectControl(pEtiqueta, m_x, m_y, nEtiqueta, m_nAlto);
    SetAlineamientoVerticalControl(pEtiqueta, EMIAlineacionVerticalGeneric::Centrado);
    SetAnchoEnLayoutControl(pEtiqueta, EMITipoRedimensionEnLayoutControl::Fijo);
    m_x += nEtiqueta + nEntre;
}
