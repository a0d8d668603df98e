// The stored properties of each kind of map object, in the current version and in earlier ones.
#include "flujo.h"
#include "model/tiposdedato.h"
#include "model/vcmapobjdetabla.h"
#include <QtTest/QTest>
#include <memory>

// The same table of layouts is tested from three sides: that it has a row for today's version of
// each kind, that data in each row's layout can be read in full, and that single old values turn
// up in the right current property. The tests build their own bytes through Lee, so no stored
// sample boxes are needed.
class tst_Layouts : public QObject
{
    Q_OBJECT
private slots:
    void todosLosTipos();
    void guardados_data();
    void guardados();
    void migrados_data();
    void migrados();
};

struct Layout
{
    EMITipoMapObjeto eTipo;
    // Lee writes this number into the header of the data. The row whose number equals
    // GetMapInfoMagicVer describes today's properties, lower ones describe data stored earlier.
    int nVersion;
    // The numbers are values of EMITipoDeDato, so renumbering that enum would change the meaning
    // of these rows. An empty text is valid and stands for a kind without stored properties.
    char const *szDatos;             // types of the stored properties, in order; 10*4: type 10, four times
};
// Old rows must stay as they are, because they describe data that is already stored; a change of
// layout adds a row. From Rejilla 0 to 1, for example, "1*4" becomes "2*3 1": the first three
// properties change from type 1 to type 2 and the fourth stays.
static const Layout aLayouts[] = {
    {EMITipoMapObjeto::Rejilla, 0, "1*4 10 1 8 10 8 13 18*3 13 18*2 8 18 8 13 18 1 10"},
    {EMITipoMapObjeto::Rejilla, 1, "2*3 1 10 1 8 10 8 13 18*3 13 18*2 8 18 8 13 18 1 10"},
    {EMITipoMapObjeto::Rejilla, 2, "2*3 1 10 1 8 10 8*2 13 18*3 13 18*2 8 18 8 13 18 1 10"},
    {EMITipoMapObjeto::Rejilla, 3, "2*3 1 10 1 8 10 8*2 13 18*3 13 18*2 8 18 8 13 18 1 10 15"},
    {EMITipoMapObjeto::Columna, 0, "13 10 8 6*2 19 18 10*2 6*2 19 18 10*2 8*3 6 10 1 8 10 6 19 10*2 8 10 14"},
    {EMITipoMapObjeto::Columna, 1, "13 10 8 6*2 19 18 10*2 6*2 19 18 10*2 8*3 6 10 1 8 10 6 19 10*2 8 10 14 3 0 9*2 8 4 10 1 10 9 10 6*3 8 10 2"},
    {EMITipoMapObjeto::Columna, 2, "13 10 8 6*2 19 18 10*2 6*2 19 18 10*2 8*3 6 10 1 8 10 6 19 10*2 8 10 14 3 0 9*2 8 4 10 1 10 9 10 6*3 8 10 2 1 0 6*2"},
    {EMITipoMapObjeto::Columna, 3, "13 10 8 6*2 19 18 10*2 6*2 19 18 10*2 8*3 6 10 1 10*2 6 19 10*4 14 3 0 9*2 8 4 10 1 10 9 10 6*3 8 10 2 1 0 6*2 0"},
    {EMITipoMapObjeto::ListView, 0, "10 6 1 6 19 18 13 8 1*3 10 1*2 10 15"},
    {EMITipoMapObjeto::ListView, 1, "10 6 1 6 19 18 13 8 2*3 10 1*2 10 15"},
    {EMITipoMapObjeto::ComboBox, 0, "6 1 6 19 18 1*3 10 1*2 10 15"},
    {EMITipoMapObjeto::ComboBox, 1, "6 1 6 19 18 2*3 10 1*2 10 15"},
    {EMITipoMapObjeto::CoverFlow, 0, "10 1 0 13*2 6 19 18 1*3 10 1*2 10 15*2"},
    {EMITipoMapObjeto::CoverFlow, 1, "10 1 0 13*2 6 19 18 2*3 10 1*2 10 15*2"},
    {EMITipoMapObjeto::Control, 0, "10 13*4 3 8 6*3 10 11 6 4 18*6 8 19 10*2 8 1 10*3 6*2 10*2 8*2 10 15 1 10 14*2 8 4 8 10 8*5 10 0*2 2*11 10*9"},
    {EMITipoMapObjeto::Control, 1, "10 13*4 3 8 6*3 10 11 6 4 18*6 8 19 10*2 8 1 10*3 6*2 10*2 8*2 10 15 1 10 9*2 8 4 8 10 8*5 10 0*2 2*11 10*10 1 10 1 9*3 8"},
    {EMITipoMapObjeto::Control, 2, "10 13*4 3 8 6*3 10 11 6 4 18*6 8 19 10*2 8 1 10*3 6*2 10*2 8*2 10 15 1 10 9*2 8 4 8 10 8*5 10 0*2 2*11 10*10 1 10 1 9*3 8*2 10 6*3 2 10"},
    {EMITipoMapObjeto::Control, 3, "10 13*4 3 8 6*3 10 11 6 4 18*6 8 19 10*2 8 1 10*3 6*2 10*2 8*2 10 15 1 10 9*2 8 4 8 10 8*5 10 0*2 2*11 10*10 1 10 1 9*3 8*2 10 6*3 2 10 0"},
    {EMITipoMapObjeto::Control, 4, "10 13*4 3 8 6*3 10 11 0 6 4 18*6 8 19 10*2 8 1 10*3 6*2 10*2 8*2 10 15 1 10 9*2 8 4 8 10 8*5 10 0*2 2*11 10*10 1 10 1 9*3 8*2 10 6*3 2 10"},
    {EMITipoMapObjeto::Control, 5, "10 13*4 3 8 6*3 10 11 0 6 4 18*6 8 19 10*2 8 1 10*3 6*2 10*2 8*2 10 15 1 10 9*2 8 4 8 10 8*5 10 0*2 2*11 10*10 1 10 1 9*3 8 10*2 6*3 2 10 1 0 6*2"},
    {EMITipoMapObjeto::Control, 6, "10 13*4 3 8 6*3 10 11 0 6 4 18*6 8 19 10*2 8 1 10*3 6*2 10*2 8*2 10 15 1 10 9*2 8 4 8 10 8*5 10 0*2 2*11 10*10 1 10 1 9*3 8 10*2 6*3 2 10 1 0 6*2 10"},
    {EMITipoMapObjeto::Formulario, 0, "13*2 8*2 6*2 1 8 18 1 10 15 10*8"},
    {EMITipoMapObjeto::FormularioQML, 0, "24 10 8 15"},
    {EMITipoMapObjeto::Subcontrol, 0, "1*2 6"},
    {EMITipoMapObjeto::Subcontrol, 1, "1*2 6 0"},
    {EMITipoMapObjeto::Subcontrol, 2, "1*2 6 0 11 1*2"},
    {EMITipoMapObjeto::Svgcontrol, 0, "10 1*16 9*2 14*2 9*2"},
    {EMITipoMapObjeto::CondicionEstilo, 0, "6 19 18*2"},
    {EMITipoMapObjeto::Marco, 0, "1 6 1 10 1"},
    {EMITipoMapObjeto::Dock, 0, "2 10*2 6"},
    {EMITipoMapObjeto::Dock, 1, "2 10*2 6 10"},
    {EMITipoMapObjeto::TitanGrid, 0, "8*4 13 8 10 13 8*2 10 13 18 8 1*4 10 1*2 10 15"},
    {EMITipoMapObjeto::TitanGrid, 1, "8*4 13 8 10 13 8*2 10 13 18 8 2*3 1 10 1*2 10 15"},
    {EMITipoMapObjeto::TitanGrid, 2, "8*4 13 8 10 13 8*2 10 13 18 8 2*3 1 10 1*2 10 15 8"},
    {EMITipoMapObjeto::TitanCol, 0, "13 10*3 6 1 10 6 19 18 10 13 8*2 10*3 0 11*2"},
    {EMITipoMapObjeto::TitanCol, 1, "13 10*3 6 1 10 6 19 18 10 13 8*2 10*3 0 11*2 12 2*10 9*5 8"},
    {EMITipoMapObjeto::TitanBand, 0, "13 10*2 6 0"},
    {EMITipoMapObjeto::Arbol, 0, "8*4 1*4 10 1*2 10"},
    {EMITipoMapObjeto::Arbol, 1, "8*4 2*3 1 10 1*2 10"},
    {EMITipoMapObjeto::Casillero, 0, "1 13 10 1 10 1*2 10"},
    {EMITipoMapObjeto::Casillero, 1, "1 6 10 1 10 1*2 10 1*3 15 10"},
    {EMITipoMapObjeto::Casillero, 2, "1 6 10 1 10 1*2 10 2*3 15 10"},
    {EMITipoMapObjeto::PVCListaQML, 0, "10 6*2 1*3 10 1*2 10 15"},
    {EMITipoMapObjeto::PVCListaQML, 1, "24 10 6*2 1*3 10 1*2 10 15"},
    {EMITipoMapObjeto::PVCListaQML, 2, "24 10 6*2 2*3 10 1*2 10 15"},
    {EMITipoMapObjeto::MultiVista, 0, "10 2 1 2 1 2 1 2 1 2 1 10"},
    {EMITipoMapObjeto::Multipanel, 0, "10 1 2 6*2 13 18 1 15 11 1 10"},
    {EMITipoMapObjeto::AlternadorLista, 0, "2*10 1 10 8 15"},
    {EMITipoMapObjeto::BlocFormularios, 0, "1 10 1 10 1 10"},
    {EMITipoMapObjeto::Tabla, 0, "3 10 1 10"},
    {EMITipoMapObjeto::Campo, 0, "10 1*2 0 10*2 6*2 13 11 8 9*2 10 0 11 10 0*2 10 7"},
    {EMITipoMapObjeto::Indice, 0, "10 6 5 11"},
    {EMITipoMapObjeto::ParteIndice, 0, "10 0 6 13 10 11 8"},
    {EMITipoMapObjeto::Historico, 0, "1 0"},
    {EMITipoMapObjeto::Actualizacion, 0, "0"},
    {EMITipoMapObjeto::ComponenteActualizacion, 0, "6 0 10 6"},
    {EMITipoMapObjeto::IndiceComplejo, 0, "1 10 6 5 11"},
    {EMITipoMapObjeto::IndiceComplejo, 1, "1 10 6 5 11 6"},
    {EMITipoMapObjeto::ParteIndiceComplejo, 0, "10 6*2 13 10 11 8"},
    {EMITipoMapObjeto::Variable, 0, "10*2 8 14 11 8"},
    {EMITipoMapObjeto::TablaEstatica, 0, ""},
    {EMITipoMapObjeto::TablaEstaticaItem, 0, "1"},
    {EMITipoMapObjeto::Trigger, 0, "10"},
    {EMITipoMapObjeto::Dibujo, 0, "20"},
    {EMITipoMapObjeto::ImpresoraLogica, 0, ""},
    {EMITipoMapObjeto::Informe, 0, "10 1 6 10*4 8 13*4 11 1 10*3 15"},
    {EMITipoMapObjeto::SeccionInforme, 0, "10 13*2 6*2 8 0"},
    {EMITipoMapObjeto::ControlInforme, 0, "10 13*4 6*3 1 6 18*4 8 11 8*4 19 10*2 8 10 8*3 10*2 11 2*5 10 13 15"},
    {EMITipoMapObjeto::AgrupamientoInforme, 0, "6 10"},
    {EMITipoMapObjeto::CalculoInforme, 0, "6 0*2 10"},
    {EMITipoMapObjeto::Busqueda, 0, "1 6 8"},
    {EMITipoMapObjeto::ComponenteBusqueda, 0, "10 6 0 10 6 7*2"},
    {EMITipoMapObjeto::ComponenteBusqueda, 1, "10 6 10 0 1 10 6 7*2"},
    {EMITipoMapObjeto::Lupa, 0, "1 6"},
    {EMITipoMapObjeto::Localizador, 0, "1 8"},
    {EMITipoMapObjeto::IndiceLocalizador, 0, "0 1"},
    {EMITipoMapObjeto::IndiceLocalizador, 1, "0 1 7"},
    {EMITipoMapObjeto::IndiceLocalizador, 2, "10 0 1*2 7"},
    {EMITipoMapObjeto::Cesta, 0, "1"},
    {EMITipoMapObjeto::Proceso, 0, "10*2 1"},
    {EMITipoMapObjeto::Proceso, 1, "10*2 1 10 24"},
    {EMITipoMapObjeto::Funcion, 0, "0*10"},
    {EMITipoMapObjeto::Demonio, 0, ""},
    {EMITipoMapObjeto::EventoConnect, 0, "0 10 0"},
    {EMITipoMapObjeto::EventoConnect, 1, "0 10 1 0"},
    {EMITipoMapObjeto::EventoConnect, 2, "23 10 1 0"},
    {EMITipoMapObjeto::EventoSlot, 0, ""},
    {EMITipoMapObjeto::EventoSlot, 1, "10 4"},
    {EMITipoMapObjeto::Instruccion, 0, "12 22*6 8"},
    {EMITipoMapObjeto::Dll, 0, "10"},
    {EMITipoMapObjeto::Action, 0, "10 3*4 1 10*3 1 0 2*17"},
    {EMITipoMapObjeto::Menu, 0, "10 1"},
    {EMITipoMapObjeto::Toolbar, 0, "10*2"},
    {EMITipoMapObjeto::LanzadorAction, 0, "10 1*2 10"},
    {EMITipoMapObjeto::TuboLista, 0, "1 8 1*2 7 8 0"},
    {EMITipoMapObjeto::TuboLista, 1, "1 8 1*2 25 8 0"},
    {EMITipoMapObjeto::TuboFicha, 0, "1*2 7"},
    {EMITipoMapObjeto::TuboFicha, 1, "1*2 25"},
    {EMITipoMapObjeto::ProtocoloTCP, 0, "6"},
    {EMITipoMapObjeto::ProtocoloUDP, 0, ""},
    {EMITipoMapObjeto::MenuArbol, 0, "8"},
    {EMITipoMapObjeto::Encarpetado, 0, ""},
    {EMITipoMapObjeto::Constante, 0, ""},
    {EMITipoMapObjeto::Drop, 0, "1*2"},
    {EMITipoMapObjeto::Cola, 0, "10"},
    {EMITipoMapObjeto::Esquema, 0, "1 9*2 18 1 15"},
    {EMITipoMapObjeto::EsquemaItem, 0, "10 9*3 1*3 2 9*2 19 18*3 9 15"},
    {EMITipoMapObjeto::DllFuncion, 0, "10*2"},
    {EMITipoMapObjeto::InsertarEn, 0, "2 6"},
    {EMITipoMapObjeto::InsertarEn, 1, "2 6 11 1*2"},
    {EMITipoMapObjeto::DispositivoSerie, 0, "4*2"},
    {EMITipoMapObjeto::DllFuncionParam, 0, "10"},
    {EMITipoMapObjeto::FicheroAdjunto, 0, "4 12"},
    {EMITipoMapObjeto::Svg, 0, "4"},
    {EMITipoMapObjeto::Subindexador, 0, "0 7 6"},
    {EMITipoMapObjeto::Intercomunicador, 0, "10 0*10"},
    {EMITipoMapObjeto::UserRole, 0, "4 6"},
    {EMITipoMapObjeto::AuxModel, 0, "4 10 1 6*2"},
    {EMITipoMapObjeto::TraspasoCampo, 0, "0 4 6"},
    {EMITipoMapObjeto::FichaExtension, 0, "10 0 1 11*3"},
    {EMITipoMapObjeto::Chart, 0, "1 6 19 18 10*2 19 18 10 15 18 10 11 10*2 8 12*4 1 10 15 10 1"},
    {EMITipoMapObjeto::Serie, 0, "10 6*5 10 6*2 0 8 10 19 18 13 6*2 11*2"},
    {EMITipoMapObjeto::Eje, 0, "10*2 6 19 18 8 19 18 13 6*3 4 10 18 11*2 10 18 11*2 10 18 11 6*2 10 8"},
};

// Kinds that belong to a table need the derived class. Lee asks the object the same question and
// then writes one more reference at the end, so class and data must agree. The object has no
// parent and belongs to the caller.
static std::unique_ptr<VCMapObjeto> Nuevo(EMITipoMapObjeto eTipo)
{
    return std::unique_ptr<VCMapObjeto>(VCMapObjeto::EsObjetoAsociadoTabla(eTipo) ? new VCMapObjDeTabla(nullptr, eTipo)
                                                                                  : new VCMapObjeto(nullptr, eTipo));
}

// Expands the short form into one entry for each stored property: "1*2 6" gives 1, 1, 6. The index
// in this list is the position that nMarca and the column "antigua" refer to. An empty text gives
// an empty list, as empty parts are skipped.
static QVector<EMITipoDeDato> DatosDe(char const *szDatos)
{
    QVector<EMITipoDeDato> datos;
    for (QString const &szTramo : QString(szDatos).split(' ', Qt::SkipEmptyParts)) {
        // A part without a star needs its own branch: section would return an empty text for the
        // count, toInt would make 0 of it, and the property would be lost.
        for (int i = 0; i < (szTramo.contains('*') ? szTramo.section('*', 1).toInt() : 1); i++)
            datos.append(EMITipoDeDato(szTramo.section('*', 0, 0).toInt()));
    }
    return datos;
}

// Writes a value that differs from the empty one Lee writes elsewhere, so that migrados can follow
// it through loading. Nothing else is written, so the mark takes exactly the place of the
// property's normal value.
static void EscribeMarca(QDataStream &flujo, EMITipoDeDato eDato)
{
    // Guarda gets a bare address and trusts eDato for the type behind it. The type deduced for
    // valor must therefore be exactly the one that belongs to eDato; taking it by value also gives
    // constants an address.
    const auto pon = [&](auto valor) { OperacionesDato(eDato)->Guarda(flujo, &valor); };
    switch (eDato) {
    case EMITipoDeDato::Identificador: pon(VCIdentificadorPrimario("MARCA")); break;
    case EMITipoDeDato::Referencia:
    // Both types need an identifier with a box and a name. The total one wraps the same reference
    // together with a kind, here Formulario.
    case EMITipoDeDato::IdentificadorTotal: {
        VCIdentificadorRef id;
        id.SetID("CAJA@MARCA");
        if (eDato == EMITipoDeDato::Referencia)
            pon(id);
        else
            pon(VCIdentificadorTotal(EMITipoMapObjeto::Formulario, id));
        break;
    }
    case EMITipoDeDato::TextoIdiomas: pon(VCStringsMapIdiomas("marca")); break;
    case EMITipoDeDato::Formula: pon(VCFormula("marca")); break;
    case EMITipoDeDato::Logico: pon(true); break;
    case EMITipoDeDato::Real: pon(1.5); break;
    // Without the cast the literal would be an int, and Guarda would read the address of a value
    // of another size. The same holds for the other narrow types below.
    case EMITipoDeDato::Entero8: pon((signed char)5); break;
    case EMITipoDeDato::Natural8: pon((unsigned char)5); break;
    case EMITipoDeDato::Entero16: pon(short(5)); break;
    case EMITipoDeDato::Natural16: pon((unsigned short)(5)); break;
    case EMITipoDeDato::Entero32: pon(5); break;
    case EMITipoDeDato::Natural32: pon(5u); break;
    case EMITipoDeDato::Color: pon(VCColor(QColor(Qt::red))); break;
    case EMITipoDeDato::Fuente: {
        VCFont font;
        font.setDefineFont("CAJA:MARCA");
        pon(font);
        break;
    }
    // Types without a case are marked as QString. Before a migration case marks a property of a
    // new type that holds something else, that type needs its own case above.
    default: pon(QString("marca"));
    }
}

// Reads an object from data in this layout. All values are empty, except the one at nMarca (-1: none).
static bool Lee(VCMapObjeto &objeto, int nVersion, QVector<EMITipoDeDato> const &datos, int nMarca)
{
    // The inner block ends the writing stream before the reading one opens on the same bytes.
    QByteArray ba;
    {
        VCFlujo flujo(&ba, QIODevice::WriteOnly);
        // The version comes from the caller and not from the object, which is how data of an
        // earlier version is imitated. The order of these three values is the one LoadBinary
        // expects.
        flujo << objeto.GetMapInfoMagicNumber() << quint16(nVersion) << quint16(0);        // no children
        // This common part comes ahead of the properties. It is the same in each call, so two
        // objects of one kind and version can differ after reading only through the marked
        // property.
        flujo << VCIdentificadorPrimario("OBJETO") << VCStringsMapIdiomas() << qint32(0) << QString();
        for (int i = 0; i < datos.size(); i++) {
            VCOperacionesDato const *pDato = OperacionesDato(datos[i]);
            // The value is known only as a void pointer, so it can't be deleted here. It goes back
            // through Libera of the same operations object, whether or not it was written.
            void *pVacio = pDato->Copia(nullptr);
            if (i == nMarca)
                EscribeMarca(flujo, datos[i]);
            else
                pDato->Guarda(flujo, pVacio);
            pDato->Libera(pVacio);
        }
        // Objects of a table carry the reference to it behind their properties. If it were
        // missing, reading would run past the end; if it were written for other kinds, bytes would
        // be left over.
        if (objeto.EsObjetoAsociadoTabla())
            flujo << VCIdentificadorRef();
    }
    VCFlujo flujo(ba);
    // Both halves are needed. Loading may succeed although the layout has a type too many, and
    // then only the bytes left over show it. The loading has to come first, since atEnd looks at
    // where it stopped.
    return objeto.LoadBinary(flujo) && flujo.atEnd();
}

// Shown when a row is missing or doesn't match, because the usual cause is a changed property list
// and not a broken test. It names the steps that belong together in such a change.
static char const szQueHacer[] = "stored boxes hold the rows as aLayouts has them: a kind whose rows change gets the next .nVersion, the layout of its last "
                                 "one as catalogue/migracion.h tells, and a row in aLayouts";

// Asks for the row with today's version of each kind. Raising a version without adding its row
// fails here, as does a new kind without rows. Gaps among the earlier versions are not noticed.
void tst_Layouts::todosLosTipos()
{
    for (int i = 0; i < NumeroTiposMapObjeto; i++) {
        const auto esDeHoy = [eTipo = EMITipoMapObjeto(i)](Layout const &layout) {
            return layout.eTipo == eTipo && layout.nVersion == VCMapObjeto::GetMapInfoMagicVer(eTipo);
        };
        // QVERIFY2 leaves the function at the first failure, so with several rows missing only the
        // lowest kind is reported. Its number is put ahead of the advice.
        QVERIFY2(std::any_of(std::begin(aLayouts), std::end(aLayouts), esDeHoy), qPrintable(QString("kind %1: %2").arg(i).arg(szQueHacer)));
    }
}

// Makes one test row for each entry of aLayouts, named after kind and version. Only the index is
// passed on, so Layout needn't be known to Qt's meta-type system.
void tst_Layouts::guardados_data()
{
    QTest::addColumn<int>("n");
    for (int i = 0; i < int(std::size(aLayouts)); i++) {
        QString szTipo;
        VCMapObjeto::GetMapInfoNombreSingular(aLayouts[i].eTipo, szTipo);
        QTest::addRow("%s %d", qPrintable(szTipo), aLayouts[i].nVersion) << i;
    }
}

// Stored objects contain no lengths. So if a property is missing, added or of another
// type, reading ends too early or too late.
void tst_Layouts::guardados()
{
    QFETCH(int, n);
    Layout const &layout = aLayouts[n];
    const std::unique_ptr<VCMapObjeto> pObjeto = Nuevo(layout.eTipo);
    const QVector<EMITipoDeDato> datos = DatosDe(layout.szDatos);
    // With -1 no property is marked. This step is about the length of the data and not about where
    // values end up, which migrados checks.
    QVERIFY2(Lee(*pObjeto, layout.nVersion, datos, -1), szQueHacer);
    // Rows of earlier versions are done once they can be read. Their types can't be compared with
    // the current properties, which may have been moved or changed since.
    if (layout.nVersion < pObjeto->GetMapInfoMagicVer())
        return;
    QVector<EMITipoDeDato> actuales;
    for (int i = 0; i < VCMapObjeto::GetNumeroPropiedades(layout.eTipo); i++) {
        // Calculated properties are not part of the stored data and have no entry in the row. For
        // this reason a property's number can be higher than its position in the layout.
        if (VCMapObjeto::GetTipoEditorPropiedad(layout.eTipo, i) != EMITipoEditor::Calculada)
            actuales.append(VCMapObjeto::GetTipoDeDatoPropiedad(layout.eTipo, i));
    }
    // Catches what reading can't: two types that take the same number of bytes, or two neighbours
    // that changed places, would leave the length of the data as it was.
    QVERIFY2(actuales == datos, szQueHacer);
}

// Each case marks one old value and names the current properties that must differ because of it.
// An empty list says that the old value must be dropped.
void tst_Layouts::migrados_data()
{
    QTest::addColumn<int>("tipo");
    QTest::addColumn<int>("version");
    // Position in the expanded row of the old version, counted from 0. It need not be the number
    // of the current property, which is what "filas" holds.
    QTest::addColumn<int>("antigua");
    QTest::addColumn<QList<int>>("filas");                          // current properties that get the old value
    // The kind travels as an int, so the enum needs no registration as a meta type; migrados turns
    // it back.
    const auto caso = [](char const *sz, EMITipoMapObjeto eTipo, int nVersion, int nAntigua, QList<int> const &filas) {
        QTest::newRow(sz) << int(eTipo) << nVersion << nAntigua << filas;
    };
    using T = EMITipoMapObjeto;
    caso("grid 0: form", T::Rejilla, 0, 1, {1});
    // Version 2 has a second type 8 at position 8, so the old value from there has to come out at
    // 9. Both places have the same type, and a missing move would still read without an error.
    caso("grid 1: editable moves behind the new row", T::Rejilla, 1, 8, {9});
    // Position 10 has type 13 before and after, and yet the value must not be taken over.
    caso("grid 2: height of the header begins anew", T::Rejilla, 2, 10, {});
    // One old value reaches two properties. It stays at 20, and because it isn't empty, loading
    // also sets 38, for which version 0 had nothing stored.
    caso("column 0: an edit menu gets its button on the left", T::Columna, 0, 20, {20, 38});
    // Position 21 has type 8 in version 2 and type 10 in version 3, and the old value is not
    // converted.
    caso("column 2: numeric format begins anew", T::Columna, 2, 21, {});
    caso("list view 0: form", T::ListView, 0, 10, {10});
    // Position 12 is the last one and lies behind the three values at 5 to 7 that change from type
    // 1 to type 2.
    caso("combo view 0: behind the forms", T::ComboBox, 0, 12, {12});
    caso("cover flow 0: form", T::CoverFlow, 0, 8, {8});
    // Two changes meet here: type 14 becomes type 9, and the property moves from 39 to 40 because
    // version 4 put a new one in at 12.
    caso("control 0: minimum was a whole number", T::Control, 0, 39, {40});
    caso("control 0: last row", T::Control, 0, 72, {73});
    caso("control 2: local format begins anew", T::Control, 2, 81, {});
    // Version 3 stored this value at the end, at 88, and version 4 has it at 12. The next two
    // cases belong to it: the former 12 moves to 13, and data of version 4 must not be moved
    // again.
    caso("control 3: record extension was the last row", T::Control, 3, 88, {12});
    caso("control 3: content", T::Control, 3, 12, {13});
    caso("control 4: record extension", T::Control, 4, 12, {12});
    caso("sub-control 0", T::Subcontrol, 0, 2, {2});
    caso("dock 0", T::Dock, 0, 3, {3});
    caso("advanced grid 0: form", T::TitanGrid, 0, 14, {14});
    caso("advanced column 0", T::TitanCol, 0, 19, {19});
    caso("tree 0: behind the forms", T::Arbol, 0, 11, {11});
    caso("card view 0: number of columns becomes a formula", T::Casillero, 0, 1, {1});
    caso("card view 1: form", T::Casillero, 1, 9, {9});
    // Version 1 put type 24 at the front, so each position grows by one, here from 10 to 11.
    caso("QML list 0: all move behind the script", T::PVCListaQML, 0, 10, {11});
}

void tst_Layouts::migrados()
{
    QFETCH(int, tipo);
    QFETCH(int, version);
    QFETCH(int, antigua);
    QFETCH(QList<int>, filas);
    const EMITipoMapObjeto eTipo = EMITipoMapObjeto(tipo);
    auto pLayout = std::find_if(std::begin(aLayouts), std::end(aLayouts),
                                [=](Layout const &layout) { return layout.eTipo == eTipo && layout.nVersion == version; });
    // Both objects read the same version and layout, one with empty values and one with the mark.
    // What differs between them afterwards can come only from the marked value.
    const std::unique_ptr<VCMapObjeto> pVacio = Nuevo(eTipo), pMarcado = Nuevo(eTipo);
    QVERIFY(Lee(*pVacio, version, DatosDe(pLayout->szDatos), -1));
    QVERIFY(Lee(*pMarcado, version, DatosDe(pLayout->szDatos), antigua));
    QList<int> distintas;
    // Goes through all current properties and not just the expected ones, so a value that also
    // lands in a wrong place is found.
    for (int i = 0; i < VCMapObjeto::GetNumeroPropiedades(eTipo); i++) {
        if (!pMarcado->EsIgualDataPropiedad(i, qAsConst(*pVacio).GetDataPropiedad(i)))
            distintas.append(i);
    }
    // The numbers were gathered in ascending order and the comparison heeds order, so the lists in
    // migrados_data must be ascending too, as in {20, 38}.
    QCOMPARE(distintas, filas);
}

// This main creates no QGuiApplication, so code used here must get by without one.
QTEST_GUILESS_MAIN(tst_Layouts)
#include "tst_layouts.moc"
