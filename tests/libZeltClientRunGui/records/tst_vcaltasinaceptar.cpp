// Lines of a new order that replace one another, and have movements that a trigger adds: "Cancelar" takes them back as the server lets it.
#include "libZeltClientRunGui/server/ensayo.h"
#include "records/vcaltasinaceptar.h"
#include "session/vcmotivofallo.h"
#include <QApplication>

using T = EMITipoMapObjeto;

// PEDIDOS, LINEAS and MOVIMIENTOS form a chain of links, and LINEAS also has a link to itself.
static void CreaPedidos(VCMapCaja *pDatos, VCMapCaja *)
{
    VCMapObjeto *pLineas = Maestra(pDatos, "LINEAS", "Línea", "Líneas");
    CrearEnlace(Maestra(pDatos, "PEDIDOS", "Pedido", "Pedidos"), pLineas, true);
    // This link makes the order of deletion matter: a line that another one names can't go before
    // it.
    CrearEnlace(pLineas, pLineas, true);
    CrearEnlace(pLineas, Maestra(pDatos, "MOVIMIENTOS", "Movimiento", "Movimientos"), true);
    Variable(pLineas, "LINEA", EMITipoVariable::Numerico);
    // The new line's ID goes into the variable LINEA, and from there into the field LINEAS of the
    // new movement. So a line that is added gets a movement that points back to it.
    Escribe(CrearTriggerTabla(pLineas, EMITipoTrigger::AltaPosterior),
            "SetVariableLocal | LINEA | #ID\nCrearNuevaFichaMemoria | m | MOVIMIENTOS\n    ModificarCampo | LINEAS | LINEA\nAltaFicha | m");
    // The movements point to the line, so they have to go first. That is why this trigger runs
    // before the deletion.
    Escribe(CrearTriggerTabla(pLineas, EMITipoTrigger::BajaAnterior),
            "CargarHistorico | MOVIMIENTOS\n    RecorrerListaEliminandoFichas");
    GetEstibador()->CreaHistoricos(static_cast<VCMapCajaDatos *>(pDatos));
}

class tst_VCAltaSinAceptar : public QObject
{
    Q_OBJECT
private slots:
    void lineasQueSeSustituyen_data();
    void lineasQueSeSustituyen();
    void cleanupTestCase() { m_pEnsayo.reset(); }

private:
    std::unique_ptr<Ensayo> m_pEnsayo;
};

void tst_VCAltaSinAceptar::lineasQueSeSustituyen_data()
{
    // Qt calls this function once, before the rows, so the three rows share one Ensayo. Each row
    // adds an order and two lines of its own.
    m_pEnsayo = std::make_unique<Ensayo>();
    QVERIFY(m_pEnsayo->Abre());
    QTest::addColumn<int>("primera");                     // the line that replaces it
    QTest::addColumn<int>("segunda");
    QTest::addColumn<bool>("borrado");
    // una names otra, so otra is free once una is gone. The two rows below make a loop, where no
    // line can go first.
    QTest::newRow("one by the other") << 1 << -1 << true;
    QTest::newRow("by itself") << 0 << -1 << false;
    QTest::newRow("each by the other") << 1 << 0 << false;
}

void tst_VCAltaSinAceptar::lineasQueSeSustituyen()
{
    QFETCH(int, primera);
    QFETCH(int, segunda);
    VCMapObjeto const *pLineas = Ensayo::Objeto(T::Tabla, "LINEAS");
    // Writes the code of maestro into a link field of linea. The code is taken from the record, so
    // maestro must have been added before.
    const auto pon = [pLineas](VCClientFicha &linea, char const *pszCampo, VCClientFicha const &maestro) {
        QString szCodigo;
        maestro.m_pRegistro->GetCampoCodigo(szCodigo);
        linea.SetCampo(pLineas->LocalizaIdObjeto(T::Campo, Id(pszCampo)), szCodigo);
    };
    VCClientFicha pedido(m_pEnsayo->m_pRaiz, Ensayo::Ref(T::Tabla, "PEDIDOS"));
    VCAltaSinAceptar alta({});
    QVERIFY(pedido.Agregar(0));
    alta.Guardada(pedido, {});
    VCClientFicha una(m_pEnsayo->m_pRaiz, pLineas->GetFullID()), otra(una);
    VCClientFicha *const lineas[] = {&una, &otra};
    for (VCClientFicha *pLinea : lineas) {
        pon(*pLinea, "PEDIDOS", pedido);
        QVERIFY(pLinea->Agregar(0));
        // Acepta is static: the lines reach alta through its number.
        VCAltaSinAceptar::Acepta(*pLinea, {alta.m_nNumero}, true);
    }
    // A second pass, because both lines need their codes before one can name the other. With 1 and
    // -1, una gets the code of otra, and otra is skipped.
    for (int i = 0; i < 2; i++) {
        if (const int nSustituta = i ? segunda : primera; nSustituta >= 0) {
            pon(*lineas[i], "LINEAS", *lineas[nSustituta]);
            QVERIFY(lineas[i]->ModificarNoAsegurada());
        }
    }
    unsigned int nTransaccion = 0;
    QVERIFY(m_pEnsayo->m_pRaiz->IniciarTransaccion("Cancela", &nTransaccion));
    // Built before Borra, so that it is there when the deletion fails. A refused deletion must
    // both return false and leave an error here.
    VCMotivoFallo motivo;
    QTEST(alta.Borra(pedido, nTransaccion), "borrado");
    QTEST(motivo.GetError() == eBien, "borrado");
    motivo.Termina();
    // The order and its lines were added before this transaction began, so they aren't undone
    // here.
    QVERIFY(m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion));
}

int main(int nArgumentos, char **aArgumentos)
{
    QApplication app(nArgumentos, aArgumentos);
    Ensayo::EscribeSiLoPiden(CreaPedidos);
    tst_VCAltaSinAceptar test;
    return QTest::qExec(&test, nArgumentos, aArgumentos);
}

#include "tst_vcaltasinaceptar.moc"
