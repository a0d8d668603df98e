#include "cajastaller.h"
#include "piezas/carpetas.h"
#include "piezas/piezas.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/frames/action.h"
#include "catalogue/data/busqueda.h"
#include "catalogue/grids/columna.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/forms/condicionestilo.h"
#include "catalogue/forms/control.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/frames/dock.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/lists/listview.h"
#include "catalogue/frames/marco.h"
#include "catalogue/frames/menu.h"
#include "catalogue/frames/objetosestandar.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/frames/toolbar.h"
#include "catalogue/data/variable.h"
#include "ficheros.h"
#include "flujo.h"
#include <QDateTime>
#include <QDir>
#include <QPainter>
#include <QPainterPath>

void Bautiza(VCMapCaja *pCaja, char const *pszID, char const *pszAlias, char const *pszNombre)
{
    pCaja->m_szID = pCaja->m_bankDir.m_szNombre = QString::fromLatin1(pszID);
    pCaja->m_szAlias = QString::fromLatin1(pszAlias);
    pCaja->m_szNombre = QString::fromUtf8(pszNombre);
    pCaja->m_szVersion = QStringLiteral("1.0");
    pCaja->m_aIdiomas = {QLocale(QLocale::Spanish, QLocale::Spain), QLocale(QLocale::English, QLocale::UnitedKingdom)};
}

void Hereda(VCMapCaja *pCaja, VCMapCaja *pHeredada)
{
    pCaja->m_aIDCajasHeredadas.append(pHeredada->m_szID);
    pCaja->m_aNombresCajasHeredadas.append(pHeredada->m_szNombre);
    pCaja->m_aVersionesCajasHeredadas.append(pHeredada->m_szVersion);
    pCaja->m_aCajasHeredadas.append(pHeredada);
}

VCCajasTaller CreaCajasTaller()
{
    const VCCajasTaller cajas {GetEstibador()->NewCajaDatos(), GetEstibador()->NewCajaAplicacion()};
    Bautiza(cajas.pDatos, "tallerdat.kcd", "TALLERDAT", "Taller, datos");
    Bautiza(cajas.pAplicacion, "taller.kca", "TALLER", "Taller");
    Hereda(cajas.pAplicacion, cajas.pDatos);

    CreaTablas(cajas.pDatos);
    CreaFormularios(cajas.pAplicacion);
    CreaBusquedasYListas(cajas.pAplicacion);
    CreaProcesos(cajas.pAplicacion);
    CreaInforme(cajas.pAplicacion);
    CreaAcciones(cajas.pAplicacion);
    PonIngles(cajas.pDatos);
    PonIngles(cajas.pAplicacion);
    return cajas;
}

bool GuardaCajas(QString const &szCarpeta, QString &szError)
{
    if (!QDir().mkpath(szCarpeta)) {
        szError = szCarpeta;
        return false;
    }
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        OrdenaEnCarpetas(pCaja);
        // Clients keep copies of boxes: one made anew must not pass for the one before.
        pCaja->m_nHistoria = qint32(QDateTime(QDate(2020, 1, 1), QTime(0, 0)).secsTo(QDateTime::currentDateTime()));
        QByteArray baImagen;
        VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
        pCaja->SaveBinary(flujo);
        if (!EscribeFichero(szCarpeta + QLatin1Char('/') + pCaja->m_szID, baImagen, &szError))
            return false;
    }
    return true;
}

// --- Searches ----------------------------------------------------------------------------------------------------------

static void EntreLimites(VCMapObjeto *pBusqueda, char const *pszFormulario, char const *pszDesde, char const *pszHasta)
{
    pBusqueda->SetDataPropiedad(0, De(EMITipoMapObjeto::Formulario, pszFormulario)->GetFullID());
    VCMapObjeto *pComponente = pBusqueda->GetSublista(EMITipoMapObjeto::ComponenteBusqueda)->first();
    pComponente->SetDataPropiedad(7, VCListaFormulas {Formula(pszDesde)});
    pComponente->SetDataPropiedad(8, VCListaFormulas {Formula(pszHasta)});
}

// --- Grids and lists ---------------------------------------------------------------------------------------------------

static void FormulariosDeRejilla(VCMapObjeto *pRejilla, VCMapObjeto const *pFormulario, VCMapObjeto const *pBaja)
{
    SetFormularioAltaRejilla(pRejilla, IdTotal(pFormulario));
    SetFormularioModificacionRejilla(pRejilla, IdTotal(pFormulario));
    SetFormularioBajaRejilla(pRejilla, IdTotal(pBaja));
}

static QImage Coche()
{
    QImage imagen(64, 64, QImage::Format_ARGB32);
    imagen.fill(Qt::transparent);
    QPainter pintor(&imagen);
    pintor.setRenderHint(QPainter::Antialiasing);
    QPainterPath techo;
    techo.moveTo(14, 32);
    techo.lineTo(22, 19);
    techo.lineTo(42, 19);
    techo.lineTo(50, 32);
    pintor.setPen(Qt::NoPen);
    pintor.setBrush(QColor(140, 170, 210));
    pintor.drawPath(techo);
    pintor.setBrush(QColor(64, 104, 168));
    pintor.drawRoundedRect(QRectF(5, 31, 54, 14), 5, 5);
    pintor.setBrush(QColor(40, 44, 52));
    for (const int x : {18, 46})
        pintor.drawEllipse(QPointF(x, 46), 6.5, 6.5);
    return imagen;
}

void CreaBusquedasYListas(VCMapCaja *pCaja)
{
    using M = EMIModoComponenteBusqueda;
    VCMapObjeto *pBusqueda = Busqueda(pCaja, "CLIENTES", "BUS_CLIENTES", "Buscar clientes", "NAME", M::EntreLimites);
    // The last letter of the index's alphabet ends whatever begins with the name.
    EntreLimites(pBusqueda, "P_NOMBRE", "#NAME", "#NAME + \"ªªªªªªªªªªªªªªªª\"");
    pBusqueda = Busqueda(pCaja, "ORDENES", "BUS_ORDENES", "Buscar órdenes", "FECHA", M::EntreLimites);
    for (char const *pszVariable : {"DESDE", "HASTA"})
        SetTipoVariable(Nuevo(pBusqueda, EMITipoMapObjeto::Variable, pszVariable), EMITipoVariable::Fecha);
    EntreLimites(pBusqueda, "P_FECHAS", "DESDE", "if(isEmpty(HASTA), date(2099, 12, 31), HASTA)");
    Busqueda(pCaja, "VEHICULOS", "BUS_VEHICULOS", "Todos los vehículos", "ID", M::TodoElFichero);
    Busqueda(pCaja, "LINEAS", "BUS_LINEAS", "Todas las líneas", "ORDENES", M::TodoElFichero);

    VCMapObjeto *pRejilla = Rejilla(pCaja, "CLIENTES", "REJ_CLIENTES", "Clientes");
    FormulariosDeRejilla(pRejilla, De(EMITipoMapObjeto::Formulario, "F_CLIENTE"), De(EMITipoMapObjeto::Formulario, "B_CLIENTE"));
    Columna(pRejilla, "#ID", "Código", 70, true);
    Estira(Columna(pRejilla, "#NAME", "Nombre", 230));
    Columna(pRejilla, "#PROVINCIAS.NAME", "Provincia", 110);
    Columna(pRejilla, "#FECHA_ALTA", "Fecha de alta", 110);
    SumaEnPie(Columna(pRejilla, "#LIMITE", "Límite", 110, true));
    Columna(pRejilla, "#ACTIVO", "Activo", 70);

    VCMapObjeto *pElegir = Rejilla(pCaja, "CLIENTES", "REJ_ELEGIR", "Elegir cliente");   // below a field
    Columna(pElegir, "#ID", "Código", 60, true);
    Estira(Columna(pElegir, "#NAME", "Nombre", 230));

    pRejilla = Rejilla(pCaja, "ORDENES", "REJ_ORDENES", "Órdenes");
    FormulariosDeRejilla(pRejilla, De(EMITipoMapObjeto::Formulario, "F_ORDEN"), De(EMITipoMapObjeto::Formulario, "B_ORDEN"));
    Columna(pRejilla, "#ID", "Orden", 70, true);
    Columna(pRejilla, "#FECHA", "Fecha", 100);
    Estira(Columna(pRejilla, "#CLIENTES.NAME", "Cliente", 220));
    Columna(pRejilla, "#VEHICULOS.MATRICULA", "Matrícula", 100);
    SetCampoIconoCuerpoColumna(Columna(pRejilla, "#ESTADOS.NAME", "Estado", 120), Formula("#ESTADOS.ICON"));
    SumaEnPie(Columna(pRejilla, "#TOTAL", "Total", 110, true));
    for (VCMapObjeto *pColumna : *pRejilla->GetSublista(EMITipoMapObjeto::Columna)) {
        VCMapObjeto *pEstilo = pColumna->NewObjeto(EMITipoMapObjeto::CondicionEstilo);
        SetFormulaCondicionEstilo(pEstilo, Formula("#ESTADOS = \"A\""));
        SetColorTextoCondicionEstilo(pEstilo, VCColor(QColor(Qt::red)));
    }

    pRejilla = Rejilla(pCaja, "LINEAS", "REJ_LINEAS", "Líneas");
    SetEditableRejilla(pRejilla, true);
    SetFormularioBajaRejilla(pRejilla, IdTotal(De(EMITipoMapObjeto::Formulario, "B_LINEA")));
    SetTipoEditorCuerpoColumna(Columna(pRejilla, "#ARTICULOS.ID", "Artículo", 80, true), EMITipoEditorColumna::BoundFieldEdit);
    Estira(Columna(pRejilla, "#ARTICULOS.NAME", "Nombre", 200));
    Columna(pRejilla, "#CANTIDAD", "Cantidad", 80, true);
    SetFormatoNumericoCuerpoColumna(Columna(pRejilla, "#PRECIO", "Precio", 90, true), EMITipoFormatoNumerico::Local);
    Columna(pRejilla, "#DTO", "Descuento", 90, true);
    for (const int nColumna : {0, 2, 3, 4})
        SetEditableCuerpoColumna(GetColumnaRejilla(pRejilla, nColumna), true);
    SumaEnPie(Columna(pRejilla, "#IMPORTE", "Importe", 100, true));

    VCMapObjeto *pCoche = Nuevo(pCaja, EMITipoMapObjeto::Dibujo, "COCHE", "Coche");
    pCoche->SetDataPropiedad(0, VCImagen(Coche()));
    VCMapObjeto *pVista = DeTabla(pCaja, EMITipoMapObjeto::ListView, "VEHICULOS", "LV_VEHICULOS", "Vehículos");
    SetViewModeListView(pVista, EMIViewModeListView::Iconos);
    SetCampoIconoListView(pVista, Formula("#FOTO"));
    SetIconoVacioListView(pVista, pCoche->GetFullID());
    SetFormulaContenidoListView(pVista, Formula("#MATRICULA"));

    // The lists that forms show for their record.
    const auto muestra = [](char const *pszFormulario, char const *pszProceso, VCMapObjeto const *pLista) {
        VCMapObjeto *pControl = De(EMITipoMapObjeto::Formulario, pszFormulario)->GetObjeto(EMITipoMapObjeto::Control, Id("VISTA"));
        SetIdObjetosControl(pControl, {IdTotal(De(EMITipoMapObjeto::Proceso, pszProceso)), IdTotal(pLista)});
    };
    muestra("S_LINEAS", "LINEAS_DE_ORDEN", pRejilla);
    muestra("S_VEHICULOS", "VEHICULOS_DE_CLIENTE", pVista);
    SetIDObjetoPVCListaControl(De(EMITipoMapObjeto::Formulario, "F_ORDEN")->GetObjeto(EMITipoMapObjeto::Control, Id("ED_NAME")),
                               IdTotal(pElegir));
}

// --- The main window ---------------------------------------------------------------------------------------------------

void CreaAcciones(VCMapCaja *pCaja)
{
    using T = EMITipoMapObjeto;
    QList<VCMapObjeto const *> acciones;
    acciones << Accion(pCaja, "VER_CLIENTES", "Clientes", {De(T::Busqueda, "BUS_CLIENTES"), De(T::Rejilla, "REJ_CLIENTES")})
             << Accion(pCaja, "VER_ORDENES", "Órdenes", {De(T::Busqueda, "BUS_ORDENES"), De(T::Rejilla, "REJ_ORDENES")})
             << Accion(pCaja, "VER_VEHICULOS", "Vehículos", {De(T::Busqueda, "BUS_VEHICULOS"), De(T::ListView, "LV_VEHICULOS")});
    VCMapObjeto *pNueva = Nuevo(pCaja, T::Action, "NUEVA_ORDEN", "Nueva orden");
    SetComandoAction(pNueva, EMIComandoAction::FichaFormularioDeAlta);
    SetFormularioAction(pNueva, De(T::Formulario, "F_ORDEN")->GetFullID());
    acciones << pNueva << Accion(pCaja, "IMPRIMIR", "Imprimir líneas", {De(T::Busqueda, "BUS_LINEAS"), De(T::Informe, "INF_LINEAS")});
    VCMapObjeto *pSalir = Nuevo(pCaja, T::Action, "SALIR", "Salir");
    SetComandoAction(pSalir, EMIComandoAction::ArchivoSalir);
    acciones << pSalir;

    // Works on the list that shows its toolbar.
    VCMapObjeto *pCerrar = DeTabla(pCaja, T::Action, "ORDENES", "CERRAR", "Cerrar órdenes");
    SetOrigenAction(pCerrar, EMIOrigenDeDatos::Lista);
    SetIdObjetosAction(pCerrar, {IdTotal(De(T::Proceso, "CERRAR_ORDENES"))});
    VCMapObjeto *pToolbar = Nuevo(pCaja, T::Toolbar, "TB_ORDENES", "Órdenes");
    Lanzador(pToolbar, pCerrar);
    SetEstiloToolbar(pToolbar, EMIEstiloToolbar::IconoYTextoAlLado);
    SetToolbarRejilla(De(T::Rejilla, "REJ_ORDENES"), pToolbar->GetFullID());

    static constexpr std::pair<char const *, char const *> aIconos[] = {
        {"VER_CLIENTES", "au_normal"}, {"VER_ORDENES", "mti_listas"}, {"NUEVA_ORDEN", "tg_add"}, {"IMPRIMIR", "tg_imprimir"},
        {"SALIR", "tg_salir"}, {"CERRAR", "gt_terminadaok"}};
    for (auto const &icono : aIconos) {
        VCMapObjeto *pDibujo = Nuevo(pCaja, T::Dibujo, icono.first);
        pDibujo->SetDataPropiedad(0, VCImagen(QImage(QStringLiteral(":/Resources/%1_m.png").arg(QLatin1String(icono.second)))));
        SetIconoAction(De(T::Action, icono.first), pDibujo->GetFullID());
    }
    SetIconoAction(De(T::Action, "VER_VEHICULOS"), De(T::Dibujo, "COCHE")->GetFullID());

    VCMapObjeto *pMarco = mapwizard_createMarcoEstandar(pCaja, QStringLiteral("Taller"));
    SetIconoMarco(pMarco, De(T::Dibujo, "COCHE")->GetFullID());
    VCMapObjeto *pMenu = Nuevo(pCaja, T::Menu, "TALLER", "Taller");
    VCMapObjeto *pPrincipal = GetEstibador()->GetObjeto(T::Toolbar, GetIdObjetoDock(pMarco->GetSublista(T::Dock)->first()));
    SetEstiloToolbar(pPrincipal, EMIEstiloToolbar::IconoYTextoAlLado);
    for (VCMapObjeto const *pAccion : qAsConst(acciones)) {
        Lanzador(pMenu, pAccion);
        if (pAccion != pSalir)
            Lanzador(pPrincipal, pAccion);
    }
    VCMapObjeto *pLanzador = GetEstibador()->GetObjeto(T::Menu, GetMenuMarco(pMarco))->NewObjeto(T::LanzadorAction);
    SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::Menu);
    SetMenuLanzadorAction(pLanzador, pMenu->GetFullID());
}
