/*
 * Builds the forms of the workshop's catalogue: two for searching, those for orders and clients
 * with their pages, and three that confirm a deletion. A small helper class holds a running
 * position and places each control to the right of the last one or in a new row, giving it both a
 * rectangle and layout settings. Each form is created for a table first, because fields are looked
 * up from that table when their controls are placed. Forms used as pages come before the form that
 * shows them.
 */
#include "cajastaller.h"
#include "piezas.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/dictionary/subindexador.h"
#include "catalogue/data/variable.h"

using K = EMITipoControl;

// Puts the controls of a form in rows: a row is a horizontal layout with a label and what it names.
class Filas
{
public:
    Filas(VCMapObjeto *pFormulario, int nAncho, int nAlto)
        : Filas(pFormulario, QRect(nMargen, nMargen, nAncho - 2 * nMargen, nAlto - 2 * nMargen))
    {
        SetAnchoFormulario(pFormulario, nAncho);
        SetAltoFormulario(pFormulario, nAlto);
        SetTipoLayoutFormulario(pFormulario, EMITipoLayout::Vertical);
    }

    // Rows in columns side by side, as wide as told; whatever is left stays free.
    QList<Filas> Columnas(int nAlto, std::initializer_list<int> anchos)
    {
        SetEspaciadoControl(Empieza(nAlto), 2 * nMargen);
        QList<Filas> columnas;
        for (const int nAncho : anchos) {
            // Taken before Suelto() moves m_x on, so the rows of the new object start exactly
            // where the column's layout does.
            const QRect zona(m_x, m_y, nAncho, nAlto);
            VCMapObjeto *pColumna = SinMargenes(Suelto(K::Layout, "", nAncho));
            SetTipoLayoutControl(pColumna, EMITipoLayout::Vertical);
            SetEspaciadoControl(pColumna, nEntre);
            columnas.append(Filas(m_pFormulario, zona));
            m_x += nMargen;
        }
        // Takes up the free width, so that the columns keep theirs. For a form 700 wide with
        // columns of 430 and 170, m_x has reached 648 and the right edge is 688, so 40 are left.
        SetTipoEspaciadorControl(Suelto(K::Espaciador, "", Derecha() - m_x), EMITipoEspaciadorControl::Expandible);
        return columnas;
    }

    // nAncho 0: the rest of the row.
    VCMapObjeto *Campo(K eTipo, char const *pszFormula, int nAncho = 0)
    {
        Empieza(24);
        if (eTipo == K::BotonDeCheck)                     // says itself what it is
            Suelto(K::Espaciador, "", nEtiqueta + nEntre);
        else
            m_x += Etiqueta(pszFormula) + nEntre;
        return Sigue(eTipo, pszFormula, nAncho);
    }
    VCMapObjeto *Sigue(K eTipo, char const *pszFormula, int nAncho = 0)
    {
        // Continues the row that Campo() began. In a form 620 wide the first control starts at 12
        // + 120 + 6 = 138; if it is 80 wide, the next one starts at 224. Only a width that was
        // told is fixed in the layout.
        const int nResto = Derecha() - m_x;
        VCMapObjeto *pControl = NewMapControlDeCampo(m_pFormulario, eTipo, CampoDe(pszFormula), pszFormula, m_x, m_y, -1);
        SetRectControl(pControl, m_x, m_y, nAncho ? nAncho : nResto, 24);
        SetAlineamientoVerticalControl(pControl, EMIAlineacionVerticalGeneric::Centrado);
        if (nAncho)
            SetAnchoEnLayoutControl(pControl, EMITipoRedimensionEnLayoutControl::Fijo);
        // Numbers without decimals, such as codes, keep the default format.
        if (VCMapObjeto const *pCampo = CampoDe(pszFormula); eTipo == K::EdicionNumerica && GetDecimalesCampo(pCampo))
            SetFormatoNumericoControl(pControl, EMITipoFormatoNumerico::Local);
        m_x += (nAncho ? nAncho : nResto) + nEntre;
        return pControl;
    }
    // Seen, with its label, while the condition holds.
    void CampoSi(char const *pszCondicion, K eTipo, char const *pszFormula, int nAncho)
    {
        // The order in the braces matters: they are evaluated from left to right, so Campo() has
        // set m_pEtiqueta before it is read. A check button gets no label, so with that type the
        // label of an earlier field would be hidden instead.
        for (VCMapObjeto *pControl : {Campo(eTipo, pszFormula, nAncho), m_pEtiqueta})
            SetCondicionVisibleControl(pControl, Formula(pszCondicion));
    }
    // For a variable of the form instead of a field. There is no field to take a label from, so
    // the text is given, and the name is used as a formula without '#'.
    VCMapObjeto *Variable(K eTipo, char const *pszVariable, char const *pszTexto)
    {
        Empieza(24);
        VCMapObjeto *pTexto = Suelto(K::TextoEstatico, pszTexto, nEtiqueta);
        SetAnchoEnLayoutControl(pTexto, EMITipoRedimensionEnLayoutControl::Fijo);
        SetAlineamientoVerticalControl(pTexto, EMIAlineacionVerticalGeneric::Centrado);
        VCMapObjeto *pControl = Suelto(eTipo, "", 130);
        SetContenidoControl(pControl, Formula(pszVariable));
        return pControl;
    }
    // A control as wide as the form.
    VCMapObjeto *Ancho(K eTipo, char const *pszNombre, int nAlto)
    {
        // Goes down as Empieza() does, but makes no layout for a row: the control stands alone.
        m_y += m_nAlto + nEntre;
        m_nAlto = nAlto;
        m_x = m_zona.x();
        VCMapObjeto *pControl = Suelto(eTipo, pszNombre, Derecha() - m_x);
        SetAltoEnLayoutControl(pControl, EMITipoRedimensionEnLayoutControl::Proporcional);
        return pControl;
    }
    void Botones(std::initializer_list<std::pair<char const *, EMIComandosControl>> botones)
    {
        Empieza(28);
        // Each button takes its width of 110 and a gap, and the spacer gets the rest, which puts
        // them on the right. Two buttons in a form 420 wide leave 408 - 232 - 12 = 164, and the
        // last one ends at 408.
        const int nBotones = int(botones.size()) * (110 + nEntre);
        SetTipoEspaciadorControl(Suelto(K::Espaciador, "", Derecha() - nBotones - m_x), EMITipoEspaciadorControl::Expandible);
        for (auto const &boton : botones) {
            VCMapObjeto *pBoton = Suelto(K::Boton, boton.first, 110);
            SetComandoControl(pBoton, boton.second);
            // A form for deleting has no such button and so gets no default one.
            if (boton.second == EMIComandosControl::Aceptar)
                SetDefaultControl(pBoton, true);
            if (boton.second == EMIComandosControl::EjecutarProceso)
                m_pEjecuta = pBoton;
        }
    }
    // The button that runs a process; null until Botones() has made one. The caller must still
    // tell it which process.
    VCMapObjeto *m_pEjecuta = nullptr;

private:
    static constexpr int nMargen = 12, nEntre = 6, nEtiqueta = 120;
    // m_y starts one gap too high because each row first goes down by the height of the last one,
    // 0 at first, and a gap. With a margin of 12 it starts at 6, the first row lies at 12, and
    // after a height of 24 the next lies at 42.
    Filas(VCMapObjeto *pFormulario, QRect const &zona) : m_pFormulario(pFormulario), m_zona(zona), m_y(zona.y() - nEntre) {}
    int Derecha() const { return m_zona.x() + m_zona.width(); }
    // Skips the first character, so each formula given to the functions for fields must begin with
    // '#'. For "#CLIENTES.NAME" the compound identifier is "CLIENTES.NAME", looked up from the
    // form's own table.
    VCMapObjeto *CampoDe(char const *pszFormula) const
    {
        int nColumna = 0;
        return GetCampoByIDCompuesto(GetTablaAsociada(), QString::fromLatin1(pszFormula + 1), nColumna);
    }
    VCMapObjeto *GetTablaAsociada() const
    {
        // The form knows only the identifier of its table, so the table must be registered before
        // a field can be placed.
        return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, static_cast<VCMapObjDeTabla *>(m_pFormulario)->GetTablaAsociada());
    }
    // Makes a control without a field at the current position and moves m_x past it. The height is
    // that of the current row, so Empieza() or Ancho() must have set m_nAlto. The control belongs
    // to the form, not to the row's layout; only its rectangle lies inside.
    VCMapObjeto *Suelto(K eTipo, char const *pszNombre, int nAncho)
    {
        VCMapObjeto *pControl = m_pFormulario->NewObjeto(EMITipoMapObjeto::Control);
        SetTipoControl(pControl, eTipo);
        pControl->SetNombre(QString::fromUtf8(pszNombre));
        SetRectControl(pControl, m_x, m_y, nAncho, m_nAlto);
        m_x += nAncho + nEntre;
        return pControl;
    }
    // Unlike Suelto(), leaves m_x alone and returns the width, which the caller adds.
    int Etiqueta(char const *pszFormula)
    {
        VCMapObjeto *pEtiqueta = m_pEtiqueta = NewMapControlDeCampo(m_pFormulario, K::NombreDeCampo, CampoDe(pszFormula), pszFormula, m_x, m_y, nEtiqueta);
        SetRectControl(pEtiqueta, m_x, m_y, nEtiqueta, m_nAlto);
        SetAlineamientoVerticalControl(pEtiqueta, EMIAlineacionVerticalGeneric::Centrado);
        SetAnchoEnLayoutControl(pEtiqueta, EMITipoRedimensionEnLayoutControl::Fijo);
        return nEtiqueta;
    }
    VCMapObjeto *Empieza(int nAlto)                       // the row
    {
        m_y += m_nAlto + nEntre;
        m_nAlto = nAlto;
        m_x = m_zona.x();
        VCMapObjeto *pFila = SinMargenes(Suelto(K::Layout, "", m_zona.width()));
        SetTipoLayoutControl(pFila, EMITipoLayout::Horizontal);
        // Suelto() has moved past the whole row, but its controls begin at the left edge again.
        m_x = m_zona.x();
        return pFila;
    }
    static VCMapObjeto *SinMargenes(VCMapObjeto *pLayout)
    {
        for (auto pon : {SetMargenIzquierdoControl, SetMargenDerechoControl, SetMargenSuperiorControl, SetMargenInferiorControl})
            pon(pLayout, 0);
        return pLayout;
    }

    VCMapObjeto *m_pFormulario;
    VCMapObjeto *m_pEtiqueta = nullptr;                   // of the last field
    QRect m_zona;
    int m_x = 0;
    int m_y;
    int m_nAlto = 0;
};

static VCMapObjeto *Formulario(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre)
{
    return DeTabla(pCaja, EMITipoMapObjeto::Formulario, pszTabla, pszID, pszNombre);
}

// With the record's code, once it has one.
static VCFormula Titulo(char const *pszNombre, char const *pszNuevo, char const *pszIngles, char const *pszNuevoIngles)
{
    // The English texts fill %1 and %2, though they come last in the parameters. For code 12 the
    // form for orders is titled "Orden 12", or "Order 12" in English; without a code it is "Nueva
    // orden" or "New order".
    return VCFormula(QStringLiteral("if(languageCode() = \"en\", if(#ID, \"%1 \" + #ID, \"%2\"), if(#ID, \"%3 \" + #ID, \"%4\"))")
                         .arg(pszIngles, pszNuevoIngles, pszNombre, pszNuevo));
}

static void Subindexador(VCMapObjeto *pControl, char const *pszIndice, VCListaFormulas const &resolucion = {})
{
    VCMapObjeto *pSubindexador = pControl->NewObjeto(EMITipoMapObjeto::Subindexador);
    pSubindexador->SetDataPropiedad(0, Id(pszIndice));
    pSubindexador->SetDataPropiedad(1, resolucion);
}

// A page that shows the list which a process gives for the record.
static VCMapObjeto *PaginaDeLista(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre, char const *pszProceso)
{
    VCMapObjeto *pProceso = DeTabla(pCaja, EMITipoMapObjeto::Proceso, pszTabla, pszProceso, pszNombre);
    pProceso->SetDataPropiedad(0, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    pProceso->SetDataPropiedad(1, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    VCMapObjeto *pFormulario = Formulario(pCaja, pszTabla, pszID, pszNombre);
    // The height of 174 is the view's 150 with a margin of 12 above and below.
    Filas(pFormulario, 560, 174).Ancho(K::VistaDeDatos, "", 150)->SetIdentificador(Id("VISTA"), true);
    return pFormulario;
}

static VCMapObjeto *Pagina(VCMapObjeto *pSeparador, VCMapObjeto const *pFormulario)
{
    // The page gets the identifier and the names its form has at this moment, so the form must be
    // complete in both. The result is returned so that a caller can set more on it.
    VCMapObjeto *pSubcontrol = Nuevo(pSeparador, EMITipoMapObjeto::Subcontrol, pFormulario->GetIdentificador().GetBytes());
    pSubcontrol->SetNombres(pFormulario->GetNombres());
    SetFormularioSubcontrol(pSubcontrol, pFormulario->GetFullID());
    return pSubcontrol;
}

static void FormularioOrden(VCMapCaja *pCaja)
{
    VCMapObjeto *pLineas = PaginaDeLista(pCaja, "ORDENES", "S_LINEAS", "Líneas", "LINEAS_DE_ORDEN");
    VCMapObjeto *pProceso = De(pCaja, EMITipoMapObjeto::Proceso, "LINEAS_DE_ORDEN");
    pProceso->SetDataPropiedad(2, Tabla("LINEAS")->GetFullID());
    Q_UNUSED(pLineas)
    VCMapObjeto *pObservaciones = Formulario(pCaja, "ORDENES", "S_OBSERVACIONES", "Observaciones");
    VCMapObjeto *pTexto = Filas(pObservaciones, 560, 174).Ancho(K::CajaDeTextoEnriquecido, "Observaciones", 150);
    SetContenidoControl(pTexto, Formula("#OBSERVACIONES"));

    VCMapObjeto *pFormulario = Formulario(pCaja, "ORDENES", "F_ORDEN", "Orden");
    pFormulario->SetEstilos(pFormulario->GetEstilos() | VCMapObjeto::BloqueoDuro);
    SetTituloOpcionalFormulario(pFormulario, Titulo("Orden", "Nueva orden", "Order", "New order"));
    Filas filas(pFormulario, 620, 460);
    Subindexador(filas.Campo(K::EdicionAlfabetica, "#CLIENTES.NAME", 300), "NAME");
    Subindexador(filas.Campo(K::EdicionNumerica, "#VEHICULOS.ID", 80), "ID", {Formula("#CLIENTES")});
    // Follows the vehicle's code in the same row, without a label. The formula "1" is always true,
    // so the number plate can't be typed here.
    SetSoloLecturaControl(filas.Sigue(K::EdicionAlfabetica, "#VEHICULOS.MATRICULA", 214), Formula("1"));
    filas.Campo(K::EdicionFecha, "#FECHA", 130);
    filas.Campo(K::ComboBox, "#ESTADOS", 160);
    SetSoloLecturaControl(filas.Campo(K::EdicionNumerica, "#TOTAL", 130), Formula("1"));
    VCMapObjeto *pSeparador = filas.Ancho(K::SeparadorDeFormularios, "", 240);
    pSeparador->SetIdentificador(Id("PAGINAS"), true);
    Pagina(pSeparador, pLineas);
    Pagina(pSeparador, pObservaciones);
    filas.Botones({{"Totalizar", EMIComandosControl::EjecutarProceso}, {"Aceptar", EMIComandosControl::Aceptar}, {"Cancelar", EMIComandosControl::Cancelar}});
    VCMapObjeto *pTotalizar = DeTabla(pCaja, EMITipoMapObjeto::Proceso, "ORDENES", "TOTALIZAR", "Totalizar");
    pTotalizar->SetDataPropiedad(0, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    // Possible only after Botones(), which has kept the button for this purpose; the process is
    // linked by its full identifier.
    SetIdObjetoComandoControl(filas.m_pEjecuta, IdTotal(pTotalizar));
}

static void FormularioCliente(VCMapCaja *pCaja)
{
    VCMapObjeto *pVehiculos = PaginaDeLista(pCaja, "CLIENTES", "S_VEHICULOS", "Vehículos", "VEHICULOS_DE_CLIENTE");
    De(pCaja, EMITipoMapObjeto::Proceso, "VEHICULOS_DE_CLIENTE")->SetDataPropiedad(2, Tabla("VEHICULOS")->GetFullID());

    VCMapObjeto *pFiscales = Formulario(pCaja, "FISCALES", "S_FISCALES", "Datos fiscales");
    // This form is made for FISCALES, so its fields are looked up there and not in CLIENTES,
    // although the page appears in the client's form.
    Filas fiscales(pFiscales, 560, 80);
    fiscales.Campo(K::EdicionAlfabetica, "#RAZON");
    fiscales.Campo(K::EdicionAlfabetica, "#IBAN", 240);
    VCMapObjeto *pNotas = Formulario(pCaja, "CLIENTES", "S_NOTAS", "Notas");
    SetContenidoControl(Filas(pNotas, 560, 174).Ancho(K::CajaDeTexto, "Notas", 150), Formula("#NOTAS"));

    VCMapObjeto *pFormulario = Formulario(pCaja, "CLIENTES", "F_CLIENTE", "Cliente");
    SetTituloOpcionalFormulario(pFormulario, Titulo("Cliente", "Nuevo cliente", "Client", "New client"));
    Filas filas(pFormulario, 700, 540);
    // The left column has eight rows of 24 with seven gaps of 6 between them, which is 234. One
    // more field there needs a greater height here.
    QList<Filas> columnas = filas.Columnas(234, {430, 170});
    Filas &datos = columnas[0];
    datos.Campo(K::EdicionNumerica, "#ID", 90);
    datos.Campo(K::EdicionAlfabetica, "#NAME", 300);
    datos.Campo(K::EdicionAlfabetica, "#NIF", 130);
    datos.Campo(K::EdicionAlfabetica, "#TELEFONO", 160);
    datos.Campo(K::ComboBox, "#PROVINCIAS", 160);
    datos.Campo(K::EdicionFecha, "#FECHA_ALTA", 130);
    datos.Campo(K::BotonDeCheck, "#ACTIVO", 130);
    datos.CampoSi("#ACTIVO", K::EdicionNumerica, "#LIMITE", 130);
    columnas[1].Ancho(K::TextoEstatico, "Foto", 24);
    VCMapObjeto *pFoto = columnas[1].Ancho(K::ObjetoDibujo, "Foto", 170);
    SetCampoObjetoControl(pFoto, Formula("#FOTO"));
    // Ancho() has made the picture as wide as its column, 170, and as high; fixing the width keeps
    // it from being stretched sideways.
    SetAnchoEnLayoutControl(pFoto, EMITipoRedimensionEnLayoutControl::Fijo);
    constexpr int nBordeDeEstilo = 7;                     // seen also without a picture
    pFoto->SetDataPropiedad(10, static_cast<signed char>(nBordeDeEstilo));
    pFoto->SetDataPropiedad(11, static_cast<unsigned char>(1));
    VCMapObjeto *pSeparador = filas.Ancho(K::SeparadorDeFormularios, "", 200);
    pSeparador->SetIdentificador(Id("PAGINAS"), true);
    Pagina(pSeparador, pVehiculos);
    constexpr unsigned char nAltaYBaja = 1 | 2;
    // The only page whose form belongs to another table than the client's, so it alone gets these
    // flags, 1 | 2 = 3.
    SetFlagsTablasExtensionSubcontrol(Pagina(pSeparador, pFiscales), nAltaYBaja);
    Pagina(pSeparador, pNotas);
    filas.Botones({{"Aceptar", EMIComandosControl::Aceptar}, {"Cancelar", EMIComandosControl::Cancelar}});
}

// Shows what is going to be deleted.
static void FormularioBaja(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre, std::initializer_list<char const *> campos)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, pszTabla, pszID, pszNombre);
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    // Each field takes 24 and a gap of 6. With two fields the height is 106: they lie at 12 and
    // 42, the buttons at 72 to 100, and 6 remain below.
    Filas filas(pFormulario, 460, 46 + 30 * int(campos.size()));
    // Dates and amounts are shown as text, too, since nothing can be typed: the read-only formula
    // is always true.
    for (char const *pszCampo : campos)
        SetSoloLecturaControl(filas.Campo(K::EdicionAlfabetica, pszCampo, 300), Formula("1"));
    filas.Botones({{"Eliminar", EMIComandosControl::Eliminar}, {"Cancelar", EMIComandosControl::Cancelar}});
}

void CreaFormularios(VCMapCaja *pCaja)
{
    VCMapObjeto *pNombre = Formulario(pCaja, "CLIENTES", "P_NOMBRE", "Buscar clientes");
    SetEspecialBusquedasFormulario(pNombre, true);
    Filas filas(pNombre, 420, 76);
    filas.Campo(K::EdicionAlfabetica, "#NAME");
    filas.Botones({{"Aceptar", EMIComandosControl::Aceptar}, {"Cancelar", EMIComandosControl::Cancelar}});

    VCMapObjeto *pFechas = Formulario(pCaja, "ORDENES", "P_FECHAS", "Buscar órdenes");
    SetEspecialBusquedasFormulario(pFechas, true);
    Filas fechas(pFechas, 420, 106);
    for (char const *pszVariable : {"DESDE", "HASTA"}) {
        // The variable is made before the control whose content refers to it by name.
        SetTipoVariable(Nuevo(pFechas, EMITipoMapObjeto::Variable, pszVariable), EMITipoVariable::Fecha);
        // The first letter chooses the label: DESDE gives "Desde", and everything that doesn't
        // begin with D gives "Hasta". A further variable needs another way to choose.
        fechas.Variable(K::EdicionFecha, pszVariable, *pszVariable == 'D' ? "Desde" : "Hasta");
    }
    fechas.Botones({{"Aceptar", EMIComandosControl::Aceptar}, {"Cancelar", EMIComandosControl::Cancelar}});

    FormularioOrden(pCaja);
    FormularioCliente(pCaja);
    FormularioBaja(pCaja, "CLIENTES", "B_CLIENTE", "Eliminar cliente", {"#NAME", "#NIF"});
    FormularioBaja(pCaja, "ORDENES", "B_ORDEN", "Eliminar orden", {"#CLIENTES.NAME", "#FECHA"});
    FormularioBaja(pCaja, "LINEAS", "B_LINEA", "Eliminar línea", {"#ARTICULOS.NAME", "#CANTIDAD"});
}
