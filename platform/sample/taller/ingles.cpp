/*
 * Adds English names to the objects of a container by looking up their Spanish names in a fixed
 * dictionary. PonIngles walks down the tree of objects; it takes the names of an object, lets
 * ConIngles complete them and stores them back. Just the objects that exist at the time of the
 * call are reached, so it has to run after they are created.
 */
#include "cajastaller.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tabla.h"
#include <QHash>

// Returns the English name of an object of the application. Empty for names of places and codes, which aren't translated.
static QString EnIngles(QString const &szTexto)
{
    // Built once, at the first call. A key must match the whole name, with its accents and
    // capitals, and a text that isn't here gives an empty string. Singular and plural need
    // separate entries, such as "Línea" and "Líneas", because tables look up both.
    static const QHash<QString, QString> textos {
        {"Abierta", "Open"}, {"Aceptar", "OK"}, {"Activo", "Active"}, {"Artículo", "Part"}, {"Artículos", "Parts"},
        {"Buscar clientes", "Find customers"}, {"Buscar órdenes", "Find orders"}, {"Cancelar", "Cancel"}, {"Cantidad", "Quantity"},
        {"Cerrar órdenes", "Close orders"}, {"Cliente", "Customer"}, {"Clientes", "Customers"}, {"Código", "Number"},
        {"Código de barras", "Barcode"}, {"Datos fiscales", "Company details"}, {"Descuento", "Discount"},
        {"Elegir cliente", "Choose a customer"}, {"Eliminar", "Delete"}, {"Eliminar cliente", "Delete customer"},
        {"Eliminar línea", "Delete line"}, {"Eliminar orden", "Delete order"}, {"En curso", "In progress"}, {"Estado", "Status"}, {"Estados", "Statuses"},
        {"Facturada", "Invoiced"}, {"Fecha", "Date"}, {"Fecha de alta", "Customer since"}, {"Foto", "Photo"},
        {"Importe", "Amount"}, {"IVA", "VAT"}, {"Kilómetros", "Kilometres"},
        {"Límite", "Limit"}, {"Límite de crédito", "Credit limit"}, {"Línea", "Line"}, {"Líneas", "Lines"},
        {"Líneas por orden", "Order lines"}, {"Matrícula", "Registration"}, {"Modelo", "Model"}, {"NIF", "Tax number"},
        {"Nombre", "Name"}, {"Notas", "Notes"}, {"Observaciones", "Notes"}, {"Orden", "Order"},
        {"Precio", "Price"}, {"Provincia", "Province"}, {"Provincias", "Provinces"}, {"Razón social", "Company name"},
        {"Taller", "Workshop"}, {"Teléfono", "Phone"}, {"Terminada", "Completed"},
        {"Todas las líneas", "All lines"}, {"Todos los vehículos", "All vehicles"}, {"Tipos de IVA", "VAT rates"},
        {"Vehículo", "Vehicle"}, {"Vehículos", "Vehicles"}, {"Órdenes", "Orders"}};
    return textos.value(szTexto);
}

// Adds the names for the two languages of the boxes, where the development environment looks for them.
// The Spanish name also remains the first one.
static VCStringsMapIdiomas ConIngles(VCStringsMapIdiomas textos)
{
    const QLocale espanol(QLocale::Spanish, QLocale::Spain), ingles(QLocale::English, QLocale::UnitedKingdom);
    // The Spanish text is also the key for the dictionary, so a name without one gets no English
    // either.
    const QString szEspanol = textos.GetCurrentString(true), szIngles = EnIngles(szEspanol);
    if (!szEspanol.isEmpty())
        textos.m_aszTextos[VCStringsMapIdiomas::KeyLocale(espanol)] = szEspanol;
    // An English name that the object already has wins over the dictionary.
    if (!szIngles.isEmpty() && textos.GetString(ingles).isEmpty())
        textos.m_aszTextos[VCStringsMapIdiomas::KeyLocale(ingles)] = szIngles;
    return textos;
}

void PonIngles(VCContenedorMapObjetos *pEn)
{
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
        auto const *pSubcaja = pEn->GetSubcaja(EMITipoMapObjeto(nTipo));
        // A container may have no objects of a type, and then the pointer is null and the list
        // empty. Otherwise values() gives a separate list of pointers, so the loop doesn't depend
        // on the container while names are being set.
        const QList<VCMapObjeto *> objetos = pSubcaja ? pSubcaja->values() : QList<VCMapObjeto *>();
        for (VCMapObjeto *pObjeto : objetos) {
            pObjeto->SetNombres(ConIngles(pObjeto->GetNombres()));
            if (pObjeto->GetTipo() == EMITipoMapObjeto::Tabla)
                SetNombreSingularTabla(pObjeto, ConIngles(GetNombreSingularTabla(pObjeto)));
            // Objects contain others, such as the columns of a grid, so the same steps are
            // repeated one level down.
            PonIngles(pObjeto);
        }
    }
}
