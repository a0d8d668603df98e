/*
 * Checks the rules that a report keeps by itself while it is edited: default values, the order of
 * its sections, widths that agree with each other, and settings of controls that follow from their
 * type. Each test makes new reports in its own SolucionPrueba, so the tests don't depend on one
 * another. Most of them change one property through its setter and then read others that must have
 * changed with it. The last tests check which objects a sub-report and a calculation offer, and
 * what a stored choice resolves to.
 */
#include "catalogue/data/tubolista.h"
#include "catalogue/reports/calculoinforme.h"
#include "catalogue/reports/controlinforme.h"
#include "catalogue/reports/informe.h"
#include "solucionprueba.h"
#include <QtTest/QTest>

using T = EMITipoSeccionInforme;

class tst_Informes : public QObject
{
    Q_OBJECT
private slots:
    void nuevo();
    void ordenDeSecciones();
    // Qt Test pairs this slot with anchos by its name and runs anchos once for each row.
    void anchos_data();
    void anchos();
    void control();
    void subinforme();
    void calculo();
};

void tst_Informes::nuevo()
{
    SolucionPrueba solucion;
    VCMapObjeto *pInforme = solucion.Nuevo(EMITipoMapObjeto::Informe);
    QList<VCMapObjeto *> detalles;
    // The detail section comes with the report: no call here creates it.
    QVERIFY(BuscaSeccionesInforme(pInforme, T::Detalle, detalles, VCIdentificadorPrimario()));
    QCOMPARE(pInforme->GetNumeroObjetos(EMITipoMapObjeto::SeccionInforme), 1);
    QCOMPARE(GetAnchoSeccionInforme(detalles[0]), 650);
    QCOMPARE(GetAltoSeccionInforme(detalles[0]), 50);
    QCOMPARE(GetColumnasDeDetalleInforme(pInforme), 1);
    QCOMPARE(GetPaperSizeQtInforme(pInforme), QPagedPaintDevice::A4);
    // Zero columns would leave no room for the detail, and the width of the other sections is a
    // multiple of this number. So 1 is the least that is read back.
    SetColumnasDeDetalleInforme(pInforme, 0);
    QCOMPARE(GetColumnasDeDetalleInforme(pInforme), 1);
    SetPaperSizeInforme(pInforme, EMIPaperSizeInforme::PorDefecto);
    QCOMPARE(GetDescripcionPaperSizeInforme(pInforme), QString("Por defecto"));
    QCOMPARE(Elecciones(pInforme, FilaInforme::TamanoDePapel).size(), 31);
}

void tst_Informes::ordenDeSecciones()
{
    SolucionPrueba solucion;
    VCMapObjeto *pInforme = solucion.Nuevo(EMITipoMapObjeto::Informe);
    QList<VCIdentificadorPrimario> grupos;
    // The order of creation gives the nesting: PAIS is the outermost group and CALLE the
    // innermost.
    for (char const *psz : {"PAIS", "CIUDAD", "CALLE"}) {
        grupos.append(VCIdentificadorPrimario(psz));
        pInforme->NewObjeto(EMITipoMapObjeto::AgrupamientoInforme)->SetIdentificador(grupos.last(), true);
    }
    const VCIdentificadorPrimario ninguno;
    VCMapObjeto *pCabecera = nullptr;                                   // the header of the group CIUDAD, which is created last
    // The sections are created in a mixed order on purpose, so that their final places can't come
    // from the order of creation.
    for (auto const &[eTipo, grupo] : std::initializer_list<std::pair<T, VCIdentificadorPrimario>> {
             {T::PieDeInforme, ninguno}, {T::CabeceraDeAgrupamiento, grupos[2]}, {T::PieDeAgrupamiento, grupos[0]},
             {T::CabeceraDeAgrupamiento, grupos[0]}, {T::PieDeAgrupamiento, grupos[2]}, {T::CabeceraDePagina, ninguno},
             {T::PieDeAgrupamiento, grupos[1]}, {T::CabeceraDeInforme, ninguno}, {T::CabeceraDeAgrupamiento, grupos[1]}})
        pCabecera = CreaSeccionInforme(pInforme, eTipo, grupo);
    // Writes each section as the number of its type followed by its group, if it has one: the
    // header of CIUDAD becomes 2CIUDAD.
    const auto orden = [pInforme] {
        QStringList asz;
        for (VCMapObjeto const *pSeccion : *pInforme->GetSublista(EMITipoMapObjeto::SeccionInforme))
            asz.append(QString::number(int(GetTipoSeccionInforme(pSeccion))) + GetAgrupamientoSeccionInforme(pSeccion).GetTexto());
        return asz.join(' ');
    };
    // Headers follow the order of the groups and footers the reverse, so that groups enclose each
    // other around the detail. The 3 is the detail section that came with the report.
    QCOMPARE(orden(), QString("0 1 2PAIS 2CIUDAD 2CALLE 3 4CALLE 4CIUDAD 4PAIS 6"));
    QCOMPARE(GetDescripcionTipoSeccionInforme(pCabecera), QString("Cabecera de agrupamiento (CIUDAD)"));
    QList<VCMapObjeto *> secciones;
    // Groups are counted from 0, so 1 means CIUDAD.
    QVERIFY(GetSeccionesInforme(pInforme, T::CabeceraDeAgrupamiento, secciones, 1));
    QCOMPARE(secciones, QList<VCMapObjeto *> {pCabecera});
    // There is no group 9, and the headers of all three groups are returned. The list held one
    // section before, so a size of 3 also shows that it is refilled, not extended.
    GetSeccionesInforme(pInforme, T::CabeceraDeAgrupamiento, secciones, 9);
    QCOMPARE(secciones.size(), 3);

    // The section leaves its place among the headers, joins the other detail and loses its group.
    // The footer of CIUDAD stays where it was.
    SetTipoSeccionInforme(pCabecera, T::Detalle);
    QCOMPARE(orden(), QString("0 1 2PAIS 2CALLE 3 3 4CALLE 4CIUDAD 4PAIS 6"));
}

// The rule behind the rows is that the other sections are as wide as all the columns of detail
// together. If cambiaDetalle is false, the width is given to the page header instead, and the
// detail is derived from it.
void tst_Informes::anchos_data()
{
    QTest::addColumn<int>("columnas");
    QTest::addColumn<bool>("cambiaDetalle");
    QTest::addColumn<int>("ancho");
    QTest::addColumn<int>("detalle");
    QTest::addColumn<int>("otras");
    QTest::newRow("one column") << 1 << true << 300 << 300 << 300;
    QTest::newRow("two columns of detail") << 2 << true << 300 << 300 << 600;
    // 800 shared between 2 columns leaves 400 for the detail.
    QTest::newRow("a header over two columns") << 2 << false << 800 << 400 << 800;
    // 255 columns of 400 would need 102000, more than the 65535 that 16 bits hold. The detail is
    // cut to 65535 / 255 = 257, and 257 * 255 is exactly 65535.
    QTest::newRow("more than 16 bits") << 255 << true << 400 << 257 << 65535;
}

void tst_Informes::anchos()
{
    QFETCH(int, columnas);
    QFETCH(bool, cambiaDetalle);
    QFETCH(int, ancho);
    SolucionPrueba solucion;
    VCMapObjeto *pInforme = solucion.Nuevo(EMITipoMapObjeto::Informe);
    // Taken while the detail is the only section. Once the page header exists, it comes first in
    // the list.
    VCMapObjeto *pDetalle = pInforme->GetSublista(EMITipoMapObjeto::SeccionInforme)->first();
    VCMapObjeto *pCabecera = CreaSeccionInforme(pInforme, T::CabeceraDePagina, VCIdentificadorPrimario());
    VCMapObjeto *pPie = CreaSeccionInforme(pInforme, T::PieDePagina, VCIdentificadorPrimario());
    SetColumnasDeDetalleInforme(pInforme, columnas);
    SetAnchoSeccionInforme(cambiaDetalle ? pDetalle : pCabecera, ancho);
    QTEST(GetAnchoSeccionInforme(pDetalle), "detalle");
    QTEST(GetAnchoSeccionInforme(pCabecera), "otras");
    QTEST(GetAnchoSeccionInforme(pPie), "otras");

    // A detail section added later takes the width in force and must not disturb the others.
    VCMapObjeto const *pOtroDetalle = CreaSeccionInforme(pInforme, T::Detalle, VCIdentificadorPrimario());
    QTEST(GetAnchoSeccionInforme(pOtroDetalle), "detalle");
    QTEST(GetAnchoSeccionInforme(pDetalle), "detalle");
    QTEST(GetAnchoSeccionInforme(pCabecera), "otras");
}

void tst_Informes::control()
{
    SolucionPrueba solucion;
    VCMapObjeto *pSeccion = solucion.Nuevo(EMITipoMapObjeto::Informe)->GetSublista(EMITipoMapObjeto::SeccionInforme)->first();
    VCMapObjeto *pControl = pSeccion->NewObjeto(EMITipoMapObjeto::ControlInforme);
    QCOMPARE(pControl->GetIdentificador().GetTexto(), QString("TEXTO"));
    // The identifier is formed from the type of control, and a number is appended if it is already
    // taken.
    QCOMPARE(pSeccion->NewObjeto(EMITipoMapObjeto::ControlInforme)->GetIdentificador().GetTexto(), QString("TEXTO1"));
    QCOMPARE(GetColorBackgroundControlInforme(pControl).getColor(QPalette::Active), QColor(Qt::white));
    SetMultilineaControlInforme(pControl, true);
    QVERIFY(GetAlineamientoQtControlInforme(pControl) & Qt::TextWordWrap);

    SetXControlInforme(pControl, 100);
    SetYControlInforme(pControl, 50);
    SetAnchoControlInforme(pControl, 200);
    SetAltoControlInforme(pControl, 25);
    // Positions and sizes are stored in hundredths of an inch: at 96 pixels per inch, 100 becomes
    // 96, 50 becomes 48, 200 becomes 192 and 25 becomes 24.
    QCOMPARE(GetRectPixelsControlInforme(pControl, 96), QRect(96, 48, 192, 24));
    // The way back: 96 pixels at 96 per inch are one inch, stored as 100 instead of the 200 set
    // before.
    SetAnchoPixelsControlInforme(pControl, 96, 96);
    QCOMPARE(GetAnchoControlInforme(pControl), 100);

    SetTipoControlInforme(pControl, EMITipoControlInforme::CodigoDeBarras);
    // The identifier was a generated one, so it follows the new type.
    QCOMPARE(pControl->GetIdentificador().GetTexto(), QString("CODIGO_DE_BARRAS"));
    // Multiline is still switched on from above, but a barcode takes no text flags from it.
    QVERIFY(!(GetAlineamientoQtControlInforme(pControl) & (Qt::TextWordWrap | Qt::TextSingleLine)));
    QVERIFY(pControl->IsVisiblePropiedad(FilaControlInforme::TipoDeCodigoDeBarras) && pControl->IsVisiblePropiedad(FilaControlInforme::Contenido) && !pControl->IsVisiblePropiedad(FilaControlInforme::Fuente));
}

void tst_Informes::subinforme()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pCliente = solucion.Tabla("CLIENTE"), *pFactura = solucion.Tabla("FACTURA");
    VCMapObjeto *pSeccion = solucion.Nuevo(EMITipoMapObjeto::Informe, pCliente)->GetSublista(EMITipoMapObjeto::SeccionInforme)->first();
    VCMapObjeto const *pOtroInforme = solucion.Nuevo(EMITipoMapObjeto::Informe, pCliente);
    VCMapObjeto const *pDeFacturas = solucion.Nuevo(EMITipoMapObjeto::Informe, pFactura);
    VCMapObjeto *pTubo = solucion.Nuevo(EMITipoMapObjeto::TuboLista, pCliente);
    // The pipe leads from customers to invoices, so what follows it in the chain must work on
    // invoices.
    pTubo->SetDataPropiedad(FilaTuboLista::TablaDestino, pFactura->GetFullID());
    // Not offered as a sub-report: a grid has its own window.
    solucion.Nuevo(EMITipoMapObjeto::Rejilla, pCliente);

    VCMapObjeto *pControl = pSeccion->NewObjeto(EMITipoMapObjeto::ControlInforme);
    SetTipoControlInforme(pControl, EMITipoControlInforme::SubInforme);
    VCEnumList lista;
    pControl->GetItemsPropiedad(FilaControlInforme::Objeto1, lista);
    QCOMPARE(lista.m_aValores.size(), 3);                                       // the pipe and the two reports

    // Objects are numbered from 0 here, while the properties are called Objeto1, Objeto2 and so
    // on. A pipe doesn't finish the chain, so the next property appears.
    SetIdObjetoControlInforme(pControl, 0, IdTotal(pTubo));
    QVERIFY(pControl->IsVisiblePropiedad(FilaControlInforme::Objeto2));
    pControl->GetItemsPropiedad(FilaControlInforme::Objeto2, lista);
    QCOMPARE(lista.m_aValores.size(), 2);                                       // "none" and the report of invoices
    SetIdObjetoControlInforme(pControl, 1, IdTotal(pDeFacturas));
    // A report ends the chain: nothing can follow it, and it is the one that will be printed.
    QVERIFY(!pControl->IsVisiblePropiedad(FilaControlInforme::Objeto3));
    QCOMPARE(GetMapObjetoInformeFinalControlInforme(pControl), pDeFacturas);

    SetIdObjetoControlInforme(pControl, 0, IdTotal(pOtroInforme));
    // The second object suited the invoices delivered by the pipe. When the first one is replaced,
    // it has to be cleared, or the chain would still end in the old report.
    QVERIFY(GetIdObjetoControlInforme(pControl, 1).IsEmpty());
    QCOMPARE(GetMapObjetoInformeFinalControlInforme(pControl), pOtroInforme);
}

void tst_Informes::calculo()
{
    SolucionPrueba solucion;
    VCMapObjeto *pInforme = solucion.Nuevo(EMITipoMapObjeto::Informe);
    VCMapObjeto const *pGrupo = pInforme->NewObjeto(EMITipoMapObjeto::AgrupamientoInforme);
    VCMapObjeto *pCalculo = pInforme->NewObjeto(EMITipoMapObjeto::CalculoInforme);
    // Besides the start of the report, a calculation can restart at any group of its own report.
    QCOMPARE(Elecciones(pCalculo, FilaCalculoInforme::ReiniciarEn), QStringList({".Inicio de informe", pGrupo->GetIdentificador().GetTexto()}));
    SetReiniciarAgrupamientoCalculoInforme(pCalculo, pGrupo->GetIdentificador());
    // Only the identifier is stored; the property must find the group from it.
    QCOMPARE(pCalculo->GetObjetoPropiedad(FilaCalculoInforme::ReiniciarEn), pGrupo);
}

QTEST_MAIN(tst_Informes)
#include "tst_informes.moc"
