/*
 * Checks how a record keeps its fields consistent when one of them changes: computed contents,
 * keys, object fields and the master records that pointer fields refer to. Each test defines
 * fields and tables first, through m_tabla and Tabla(), and then works on FichaPrueba records of
 * them. SetCampo() changes a field and brings the fields that depend on it up to date.
 * HaCambiado() and its relatives compare the current contents with those fixed by the last
 * IgualaBuffers(). Masters that a test wants to look up are stored beforehand with Alta().
 */
#include "libZeltBasica/processes/tablaprueba.h"
#include "libZeltBasica/model/fichaprueba.h"
#include "formula/vccalculador.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include <QHash>
#include <QImage>
#include <QVariant>
#include <QtTest/QTest>
#include <memory>

class tst_vcficha : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void dependientes();
    void dependientesEnScript();
    void contenidosIniciales();
    void mutuas();
    void sinFin();
    void objetos();
    void haCambiado();
    void claves();
    void maestro();
    void submaestro();
    void elMismoMaestro();
    void vuelveElMaestro();
    void maestrosPropiosYAjenos();
    void punteroIndirecto();
    void ruta();
    void inducir();
    void extension();

private:
    // Finds the position of an existing field, whereas m_tabla->Campo() creates one. Tests need it
    // after CrearCampoPuntero(), which can add several fields at once.
    int Campo(VCMapObjeto const *pTabla, char const *szID) { return pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szID)); }
    VCMapObjeto *Tabla(char const *szID, EMITipoTabla eTipo, VCMapObjeto const *pPadre = nullptr);
    unsigned int Alta(VCMapObjeto const *pTabla, QList<QPair<int, QString>> const &valores);

    // Built anew for each test by init(), since the tests change the definition of its table.
    std::unique_ptr<TablaPrueba> m_tabla;
};

using ECampo = EMITipoCampo;

void tst_vcficha::init() { m_tabla = std::make_unique<TablaPrueba>(); }

void tst_vcficha::cleanup()
{
    // The histories go while the tables still exist. The list fichas is static, so without the
    // last step its contents would last into the next test.
    GetEstibador()->LimpiarHistoricos();
    m_tabla.reset();
    FichaPrueba::fichas.clear();
}

// Creates a table with a code called ID, a name and an index on the code. Without a parent, these
// are fields 0 and 1. The parent is set before the code and its index are created, because the
// code index of a submaster also contains the parent's code, as submaestro() checks.
VCMapObjeto *tst_vcficha::Tabla(char const *szID, EMITipoTabla eTipo, VCMapObjeto const *pPadre)
{
    VCMapObjeto *pTabla = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    pTabla->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    SetTipoTabla(pTabla, eTipo);
    if (pPadre)
        pTabla->SetDataPropiedad(FilaTabla::TablaDeDatosPadre, pPadre->GetFullID());
    CrearCampoCodigo(pTabla, EMIModoGenerarClaves::SiguienteAlUltimo);
    CrearCampoNombre(pTabla);
    CrearIndiceCodigo(pTabla);
    return pTabla;
}

// Stores a record with the given pairs of field position and text, and returns its number, which
// is what Leer() takes. The first customer stored in a test gets number 1.
unsigned int tst_vcficha::Alta(VCMapObjeto const *pTabla, QList<QPair<int, QString>> const &valores)
{
    FichaPrueba ficha(pTabla);
    for (auto const &valor : valores)
        ficha.SetCampo(valor.first, valor.second);
    ficha.Agregar(0);
    return ficha.GetDir();
}

void tst_vcficha::dependientes()
{
    const int nPrecio = m_tabla->Campo("PRECIO", ECampo::Numerico, 4, 2), nCantidad = m_tabla->Campo("CANTIDAD", ECampo::Numerico, 4);
    const int nTotal = m_tabla->Campo("TOTAL", ECampo::Numerico, 4, 2), nNeto = m_tabla->Formula("NETO", ECampo::FormulaNumerica, "#TOTAL/2", 2);
    const int nAviso = m_tabla->Campo("AVISO", ECampo::Alfa256, 10);
    m_tabla->ContenidoInicial(nTotal, "#PRECIO*#CANTIDAD");
    // NETO is a formula, so a change of TOTAL has to reach AVISO through it: 12.5 x 20 = 250 gives
    // 125, which is above 100, while a typed 10 gives 5.
    m_tabla->ContenidoInicial(nAviso, "if(#NETO>100,\"caro\",\"barato\")");
    FichaPrueba ficha(m_tabla->pTabla);
    ficha.SetCampo(nPrecio, VCDato(VCDecimal("12.5")));
    ficha.SetCampo(nCantidad, QString("20"));
    QCOMPARE(ficha.Texto(nTotal), QString("250.00"));
    QCOMPARE(ficha.Texto(nAviso), QString("caro"));          // depends on TOTAL through the formula field NETO
    ficha.SetCampo(nTotal, QVariant(10));                    // typed values stay until a field they depend on changes
    QCOMPARE(ficha.Texto(nNeto), QString("5.00"));
    QCOMPARE(ficha.Texto(nAviso), QString("barato"));
    // Without propagation the total keeps the typed 10. Otherwise the new price would make it 99 x
    // 20 = 1980.
    ficha.m_bPropagarCambios = false;
    ficha.SetCampo(nPrecio, QString("99"));
    QCOMPARE(ficha.Texto(nTotal), QString("10.00"));
}

// Like dependientes(), but scripts compute the total and the notice.
void tst_vcficha::dependientesEnScript()
{
    const int nPrecio = m_tabla->Campo("PRECIO", ECampo::Numerico, 4, 2), nCantidad = m_tabla->Campo("CANTIDAD", ECampo::Numerico, 4);
    const int nTotal = m_tabla->Campo("TOTAL", ECampo::Numerico, 4, 2), nAviso = m_tabla->Campo("AVISO", ECampo::Alfa256, 10);
    // The fields that a script depends on have to be found in its text, however the call is
    // written: with blanks round the dot, or with single or double quotes.
    m_tabla->Formula("NETO", ECampo::FormulaNumerica, "/*JAVASCRIPT*/theRegister . fieldToDouble('TOTAL') / 2", 2);
    m_tabla->ContenidoInicial(nTotal, "/*JAVASCRIPT*/theRegister.fieldToDouble(\"PRECIO\") * theRegister.fieldToInt('CANTIDAD')");
    m_tabla->ContenidoInicial(nAviso, "/*JAVASCRIPT*/theRegister.fieldToInt('NETO') > 100 ? 'caro' : 'barato'");
    FichaPrueba ficha(m_tabla->pTabla);
    ficha.SetCampo(nPrecio, VCDato(VCDecimal("12.5")));
    ficha.SetCampo(nCantidad, QString("20"));
    QCOMPARE(ficha.Texto(nTotal), QString("250.00"));
    QCOMPARE(ficha.Texto(nAviso), QString("caro"));
}

void tst_vcficha::contenidosIniciales()
{
    const int nUno = m_tabla->Campo("UNO", ECampo::Numerico, 4), nDos = m_tabla->Campo("DOS", ECampo::Numerico, 4);
    // UNO comes first but needs DOS. Filling the fields just once in their order would give 1
    // instead of 8.
    m_tabla->ContenidoInicial(nUno, "#DOS+1");
    m_tabla->ContenidoInicial(nDos, "7");
    FichaPrueba ficha(m_tabla->pTabla);
    QVERIFY(!ficha.InitContenidos());
    QVERIFY(ficha.m_bContenidosIniciados && !ficha.m_bIniciandoContenidos);
    QCOMPARE(ficha.Texto(nUno), QString("8"));
    ficha.Init();
    QVERIFY(!ficha.m_bContenidosIniciados && ficha.m_pRegistro->IsEmpty());
    // Calculates only the contents that read other fields: UNO becomes empty + 1 = 1, while DOS,
    // whose content is the constant 7, stays empty.
    ficha.CalculaContenidoIncialCamposDependientes();
    QCOMPARE(ficha.Texto(nUno), QString("1"));
    QVERIFY(ficha.IsEmpty(nDos));

    ficha.SetCampo(nDos, QString("5"));
    // A copy belongs to the same table but starts without contents.
    const FichaPrueba copia(ficha);
    QVERIFY(copia.m_pRegistro->IsEmpty());
    QCOMPARE(copia.m_pRegistro->GetMapTabla(), m_tabla->pTabla);
}

// Net and gross depend on each other. The calculation must end, although rounding never makes them agree exactly.
void tst_vcficha::mutuas()
{
    const int nNeto = m_tabla->Campo("NETO", ECampo::Numerico, 4, 2), nBruto = m_tabla->Campo("BRUTO", ECampo::Numerico, 4, 2);
    m_tabla->ContenidoInicial(nNeto, "#BRUTO/1.21");
    m_tabla->ContenidoInicial(nBruto, "#NETO*1.21");
    FichaPrueba ficha(m_tabla->pTabla);
    // 100 x 1.21 = 121, and 121 / 1.21 leads back to 100. In the other direction, 242 / 1.21 =
    // 200.
    ficha.SetCampo(nNeto, QString("100"));
    QCOMPARE(ficha.Texto(nBruto), QString("121.00"));
    ficha.SetCampo(nBruto, QString("242"));
    QCOMPARE(ficha.Texto(nNeto), QString("200.00"));
}

void tst_vcficha::sinFin()
{
    const int nUno = m_tabla->Campo("UNO", ECampo::Numerico, 8), nDos = m_tabla->Campo("DOS", ECampo::Numerico, 8);
    // Each field wants to be one more than the other. No pair of values satisfies both, so the
    // recalculation has to stop by itself.
    m_tabla->ContenidoInicial(nUno, "#DOS+1");
    m_tabla->ContenidoInicial(nDos, "#UNO+1");
    // A and B read each other. HaCambiado() follows such formulas, so it must not run in circles
    // either, and it still has to notice that UNO and DOS have changed.
    m_tabla->Formula("A", ECampo::FormulaNumerica, "#B+#UNO");
    const int nFormula = m_tabla->Formula("B", ECampo::FormulaNumerica, "#A+#DOS");
    FichaPrueba ficha(m_tabla->pTabla);
    ficha.SetCampo(nUno, QString("1"));
    ficha.SetCampo(nUno, QString("1"));                      // dependent changes are limited for each call, not in all
    QVERIFY(ficha.HaCambiado(nFormula));
    // From here on, the current contents count as the unchanged ones.
    ficha.m_pRegistro->IgualaBuffers();
    QVERIFY(!ficha.HaCambiado(nFormula));
}

void tst_vcficha::objetos()
{
    CrearCampoObjeto(m_tabla->pTabla, EMITipoCampoObjeto::Texto, "NOTAS");
    CrearCampoObjeto(m_tabla->pTabla, EMITipoCampoObjeto::Dibujo, "FOTO");
    const VCIdentificadorPrimario idNotas("NOTAS"), idFoto("FOTO");
    FichaPrueba ficha(m_tabla->pTabla);
    // A picture doesn't fit a text field. It is ignored, and no object is created for the field.
    ficha.SetCampo(0, QImage(2, 2, QImage::Format_RGB32));
    QVERIFY(!ficha.m_pRegistro->GetCampoObjeto(idNotas));
    ficha.SetCampo(0, QString("largo"));
    QString szTexto;
    ficha.m_pRegistro->GetCampoObjeto(idNotas)->GetTexto(szTexto);
    QCOMPARE(szTexto, QString("largo"));
    QVERIFY(!ficha.IsEmpty(0) && ficha.HaCambiado(0));
    // The field was empty at the start and is empty again, yet it counts as changed until
    // DejarComoEstaba() takes the change back.
    ficha.SetCampo(0, QString());
    QVERIFY(ficha.IsEmpty(0) && ficha.HaCambiado(0));
    ficha.DejarComoEstaba(0);
    QVERIFY(!ficha.HaCambiado(0));

    ficha.SetCampo(1, QImage(2, 2, QImage::Format_RGB32));
    QCOMPARE(ficha.m_pRegistro->GetCampoObjeto(idFoto)->GetImage().size(), QSize(2, 2));
    ficha.SetCampo(1, QImage());
    QVERIFY(ficha.IsEmpty(1));

    // A text that is stored on the server but not loaded can also be emptied.
    ficha.Init();
    // Writing through m_pRegistro sets only the reference to the text, so the record has no object
    // loaded for it. Emptying the field must mark the object as modified all the same, or the
    // change would go unnoticed.
    ficha.m_pRegistro->SetCampo(0, QString("TXT00001"));
    ficha.m_pRegistro->IgualaBuffers();
    ficha.SetCampo(0, QString());
    QVERIFY(ficha.m_pRegistro->IsModifiedCampoObjeto(idNotas));
}

void tst_vcficha::haCambiado()
{
    const int nUno = m_tabla->Campo("UNO", ECampo::Numerico, 4);
    const int nDoble = m_tabla->Formula("DOBLE", ECampo::FormulaNumerica, "#UNO*2"), nCuatro = m_tabla->Formula("CUATRO", ECampo::FormulaNumerica, "#DOBLE*2");
    // NADA has the type of a formula field but no formula, so the change of UNO can't reach it.
    const int nNada = m_tabla->Campo("NADA", ECampo::FormulaNumerica), nTiempo = m_tabla->Campo("TIEMPO", ECampo::Tiempo);
    FichaPrueba ficha(m_tabla->pTabla);
    QVERIFY(!ficha.HaCambiado(nCuatro));
    ficha.SetCampo(nUno, QString("1"));
    // CUATRO reads UNO only through DOBLE, so the check has to follow one formula into the next.
    QVERIFY(ficha.HaCambiado(nDoble) && ficha.HaCambiado(nCuatro) && !ficha.HaCambiado(nNada));
    QString szTexto("before");
    // An empty field must replace the old text, not leave it there.
    ficha.GetCampo_DefaultLocaleFormat(nTiempo, szTexto);
    QCOMPARE(szTexto, QString());
}

void tst_vcficha::claves()
{
    // The table of m_tabla has no code here. The key functions then answer with null, 0 or false.
    FichaPrueba sinCodigo(m_tabla->pTabla);
    QVERIFY(!sinCodigo.GetClaveCodigo() && !sinCodigo.GetKeylenCodigo() && !sinCodigo.EsCodigoAutomatico() && !sinCodigo.HaCambiadoClaveCodigo());
    VCMapObjeto const *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro);
    FichaPrueba ficha(pClientes);
    QVERIFY(ficha.EsCodigoAutomatico());
    // An empty code gives no key at all, rather than a key of zeros.
    QVERIFY(!ficha.GetClaveCodigo() && !ficha.HaCambiadoClave(0));
    ficha.SetCampo(0, QString("5"));
    QVERIFY(ficha.HaCambiadoClave(0) && ficha.HaCambiadoClaveCodigo());
    // The key is the packed code, three bytes with the highest first.
    QCOMPARE(QByteArray(ficha.GetClaveCodigo(), ficha.GetKeylenCodigo()).toHex(), QByteArray("000005"));
    ficha.m_pRegistro->IgualaBuffers();
    QVERIFY(!ficha.HaCambiadoClave(0));
    // Going from 5 to empty changes the key just as going from empty to 5 did.
    ficha.m_pRegistro->ClearCampo(0);
    QVERIFY(ficha.HaCambiadoClave(0));
}

void tst_vcficha::maestro()
{
    VCMapObjeto *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro);
    // The table has no fields yet, so the pointer becomes field 0.
    CrearCampoPuntero(m_tabla->pTabla, pClientes, -1);
    Alta(pClientes, {{0, "5"}, {1, "Pi"}});
    Alta(pClientes, {{0, "6"}, {1, "Sol"}});
    const VCIdentificadorPrimario idCliente = ::GetCampo(m_tabla->pTabla, 0)->GetIdentificador();
    FichaPrueba ficha(m_tabla->pTabla), sol(pClientes);
    // An empty pointer has no master to look up.
    QVERIFY(!ficha.TicarMaestro(idCliente));
    QVERIFY(sol.Leer(2));
    ficha.SetMaestro(0, &sol);
    QCOMPARE(ficha.Texto(0), QString("6"));
    // SetMaestro() has copied code 6 into the pointer. With null, the field is compared with the
    // master that the record itself holds.
    QVERIFY(ficha.EsFichaMaestroDelCampo(0, nullptr) && ficha.HaCambiadoFichaMaestro(0));
    ficha.SetCampo(0, QString("5"));
    QVERIFY(!ficha.EsFichaMaestroDelCampo(0, nullptr));
    // The field now says 5 while the record still holds Sol. The check empties a master that no
    // longer matches its field, which leaves it with number 0. TicarMaestro() below then reads the
    // customer with code 5, Pi.
    ficha.CheckAllFichasMaestros();
    QCOMPARE(ficha.GetFichaMaestro(idCliente)->GetDir(), 0u);
    VCFicha *pMaestro = ficha.TicarMaestro(idCliente);
    QVERIFY(pMaestro);
    QString szNombre;
    pMaestro->GetCampo(1, szNombre);
    QCOMPARE(szNombre, QString("Pi"));
    ficha.SetCampo(0, QString("6"));
    // Works in the opposite direction to SetMaestro(): the code in the field goes into the master
    // record. That record is kept and reused, so pMaestro is still valid.
    ficha.CampoToFichaMaestro(0);
    pMaestro->GetCampo(0, szNombre);
    QCOMPARE(szNombre, QString("6"));
}

// Orders are numbered within each customer, so two fields together identify an order.
void tst_vcficha::submaestro()
{
    VCMapObjeto *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro);
    VCMapObjeto *pPedidos = Tabla("PEDIDOS", EMITipoTabla::SubMaestro, pClientes);
    QCOMPARE(NumeroPartesIndice(GetIndiceCodigo(pPedidos)), 2);
    // Adds a field for the customer and, after it, one for the order, since the order's number
    // alone doesn't identify it.
    CrearCampoPuntero(m_tabla->pTabla, pPedidos, -1);
    const int nCliente = Campo(m_tabla->pTabla, "CLIENTES"), nPedido = Campo(m_tabla->pTabla, "PEDIDOS");
    QVERIFY(nCliente >= 0 && nPedido > nCliente);

    FichaPrueba pedido(pPedidos), linea(m_tabla->pTabla);
    pedido.SetCampo(Campo(pPedidos, "CLIENTES"), QString("5"));
    pedido.SetCampo(Campo(pPedidos, "ID"), QString("7"));
    QVERIFY(pedido.HaCambiadoAlgunAscendienteCodigoSubMaestro());
    // A single call fills both fields of the key.
    linea.SetMaestro(nPedido, &pedido);
    QCOMPARE(linea.Texto(nCliente) + "/" + linea.Texto(nPedido), QString("5/7"));
    QVERIFY(linea.EsFichaMaestroDelCampo(nPedido, &pedido));
    linea.SetCampo(nCliente, QString("6"));
    // 6/7 is another order than 5/7, even with the same number.
    QVERIFY(!linea.EsFichaMaestroDelCampo(nPedido, &pedido));
    linea.m_pRegistro->IgualaBuffers();
    // With this flag, a new customer also empties the pointers below it.
    linea.m_bLimpiarPunterosHijos = true;
    linea.SetCampo(nCliente, QString("8"));
    QVERIFY(linea.IsEmpty(nPedido));                         // the order belongs to another customer
    QVERIFY(linea.HaCambiadoFichaMaestro(nPedido));
    // Works upwards from the order: the customer above it is emptied.
    linea.ClearCamposAscendientesSubmaestro(nPedido);
    QVERIFY(linea.IsEmpty(nCliente));
}

// If the customer only gets another code, or an order of the same customer is chosen, the fields
// that depend on the customer keep their values.
void tst_vcficha::elMismoMaestro()
{
    VCMapObjeto *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro);
    VCMapObjeto *pPedidos = Tabla("PEDIDOS", EMITipoTabla::SubMaestro, pClientes);
    CrearCampoPuntero(m_tabla->pTabla, pPedidos, -1);
    const int nCliente = Campo(m_tabla->pTabla, "CLIENTES"), nPedido = Campo(m_tabla->pTabla, "PEDIDOS");
    // INDIRECTO is created right after DTO, so it has the next position.
    const int nDescuento = m_tabla->Campo("DTO", ECampo::Numerico, 4), nIndirecto = nDescuento + 1;
    m_tabla->ContenidoInicial(nDescuento, "#CLIENTES*2");
    VCMapObjeto *pIndirecto = CrearCampo(m_tabla->pTabla, ECampo::AlfaLatin1, "INDIRECTO");
    pIndirecto->SetDataPropiedad(FilaCampo::TablaEnlazada, pClientes->GetFullID());
    pIndirecto->SetDataPropiedad(FilaCampo::IndiceIndirecto, GetIndiceCodigo(pClientes)->GetIdentificador());
    // The pointer gets its value from this formula, as a key of the index set above. It therefore
    // has to be computed again whenever the customer's code changes.
    pIndirecto->SetDataPropiedad(FilaCampo::Resolucion, VCListaFormulas {VCFormula("#CLIENTES")});
    pIndirecto->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::IndirectoReal));

    FichaPrueba linea(m_tabla->pTabla), cliente(pClientes), pedido(pPedidos);
    linea.m_bLimpiarPunterosHijos = true;
    cliente.SetCampo(0, QString("5"));
    linea.SetMaestro(nCliente, &cliente);
    QCOMPARE(linea.Texto(nDescuento), QString("10"));
    // The typed 7 differs from the calculated 5 x 2 = 10, so a needless recalculation would show.
    linea.SetCampo(nDescuento, QString("7"));
    pedido.SetCampo(Campo(pPedidos, "CLIENTES"), QString("5"));
    pedido.SetCampo(Campo(pPedidos, "ID"), QString("3"));
    // Along with order 3 this writes customer 5 once more. The value is the same, so the discount
    // must not go back to 10.
    linea.SetMaestro(nPedido, &pedido);
    QCOMPARE(linea.Texto(nDescuento), QString("7"));
    cliente.SetCampo(0, QString("9"));
    // The same customer now has code 9. The pointer takes the new code, but order 3 isn't emptied,
    // although the flag is set, and the discount doesn't become 9 x 2 = 18. The indirect pointer
    // does follow, as the last check shows.
    linea.RenuevaMaestro(nCliente, &cliente);
    QCOMPARE(linea.Texto(nCliente) + "/" + linea.Texto(nPedido) + "/" + linea.Texto(nDescuento), QString("9/3/7"));
    QVERIFY(linea.EsFichaMaestroDelCampo(nIndirecto, &cliente));
}

// If the user goes back to the stored customer, the fields that depend on it get their stored values. Another customer's
// order can have the same number as the stored one, but not its shipments.
void tst_vcficha::vuelveElMaestro()
{
    VCMapObjeto *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro);
    VCMapObjeto *pPedidos = Tabla("PEDIDOS", EMITipoTabla::SubMaestro, pClientes);
    CrearCampoPuntero(m_tabla->pTabla, Tabla("ENVIOS", EMITipoTabla::SubMaestro, pPedidos), -1);
    const int nCliente = Campo(m_tabla->pTabla, "CLIENTES"), nPedido = Campo(m_tabla->pTabla, "PEDIDOS"), nEnvio = Campo(m_tabla->pTabla, "ENVIOS");
    const int nDescuento = m_tabla->Campo("DTO", ECampo::Numerico, 4), nPlazo = m_tabla->Campo("PLAZO", ECampo::Numerico, 4);
    m_tabla->ContenidoInicial(nDescuento, "#CLIENTES*#PLAZO");
    FichaPrueba linea(m_tabla->pTabla);
    // Customer, order, shipment and discount as one text. An empty number reads as 0.
    const auto todo = [&] { return QStringList({linea.Texto(nCliente), linea.Texto(nPedido), linea.Texto(nEnvio), linea.Texto(nDescuento)}).join('/'); };
    // The discount comes last, because setting the customer or the term calculates it again and
    // would overwrite the 7.
    for (auto [nCampo, pszValor] : {std::pair(nCliente, "5"), {nPedido, "3"}, {nEnvio, "1"}, {nPlazo, "2"}, {nDescuento, "7"}})
        linea.SetCampo(nCampo, QString(pszValor));
    linea.Agregar(0);
    // 5/3/1 with term 2 and discount 7 are now the stored values, to which a later change can
    // return.
    linea.m_pRegistro->IgualaBuffers();
    linea.m_bLimpiarPunterosHijos = true;
    linea.SetCampo(nCliente, QString("6"));
    linea.SetCampo(nPedido, QString("3"));
    // Customer 6 has emptied order and shipment and made the discount 6 x 2 = 12. Typing order 3
    // again doesn't bring back shipment 1, which belongs to order 5/3.
    QCOMPARE(todo(), QString("6/3/0/12"));
    linea.SetCampo(nCliente, QString("5"));
    QCOMPARE(todo(), QString("5/3/1/7"));
    // With another term the stored discount no longer applies, so the formula decides: 5 x 4 = 20.
    // Order and shipment don't depend on the term and still come back.
    linea.SetCampo(nPlazo, QString("4"));
    linea.SetCampo(nCliente, QString("6"));
    linea.SetCampo(nCliente, QString("5"));
    QCOMPARE(todo(), QString("5/3/1/20"));                   // the stored discount was for another term
}

void tst_vcficha::maestrosPropiosYAjenos()
{
    VCMapObjeto *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro);
    CrearCampoPuntero(m_tabla->pTabla, pClientes, -1);
    const VCIdentificadorPrimario idCliente = ::GetCampo(m_tabla->pTabla, 0)->GetIdentificador();
    Alta(pClientes, {{0, "5"}});
    FichaPrueba ajena(pClientes);
    QVERIFY(ajena.Leer(1));
    {
        FichaPrueba ficha(m_tabla->pTabla);
        // Asking for a master is enough to get a record, which then belongs to ficha.
        QVERIFY(ficha.GetFichaMaestro(idCliente));
        ficha.InitFichaMaestroExterna(idCliente, &ajena);    // replaces the record's own master
        QCOMPARE(ficha.GetFichaMaestro(idCliente), &ajena);
        // A master passed in from outside stays the caller's. Neither these calls nor the end of
        // ficha may empty or delete it, so ajena still has its number afterwards.
        ficha.Init();
        ficha.InitFichaMaestro(idCliente);
        ficha.CheckAllFichasMaestros();
    }
    QCOMPARE(ajena.GetDir(), 1u);
}

void tst_vcficha::punteroIndirecto()
{
    VCMapObjeto *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro);
    VCMapObjeto *pIndice = CrearIndiceNombre(pClientes);
    const int nTexto = m_tabla->Campo("TEXTO", ECampo::Alfa256, 20);
    VCMapObjeto *pPuntero = CrearCampo(m_tabla->pTabla, ECampo::AlfaLatin1, "PUNTERO");
    pPuntero->SetDataPropiedad(FilaCampo::TablaEnlazada, pClientes->GetFullID());
    pPuntero->SetDataPropiedad(FilaCampo::IndiceIndirecto, pIndice->GetIdentificador());
    // Each formula gives one part of the key. The second one is left over and must not disturb the
    // result.
    pPuntero->SetDataPropiedad(FilaCampo::Resolucion, VCListaFormulas {VCFormula("#TEXTO"), VCFormula("\"one too many\"")});
    pPuntero->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::IndirectoReal));
    // The field holds a complete key of the index, so its length comes from the index.
    QCOMPARE(GetLongitudCampo(pPuntero), GetLongitudClaveIndice(pIndice));
    Alta(pClientes, {{0, "5"}, {1, "Pi"}});
    FichaPrueba ficha(m_tabla->pTabla), pi(pClientes);
    QVERIFY(pi.Leer(1));
    ficha.SetCampo(nTexto, QString("Pi"));
    QVERIFY(!ficha.IsEmpty(nTexto + 1));
    QVERIFY(ficha.EsFichaMaestroDelCampo(nTexto + 1, &pi));
    // The stored key follows the text, so the customer Pi no longer matches.
    ficha.SetCampo(nTexto, QString("Sol"));
    QVERIFY(!ficha.EsFichaMaestroDelCampo(nTexto + 1, &pi));

    // A virtual pointer field isn't stored, but computed whenever it is read.
    pPuntero->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::IndirectoVirtual));
    // A new record, created after the field's type has changed.
    FichaPrueba otra(m_tabla->pTabla);
    otra.SetCampo(nTexto, QString("Pi"));
    QVERIFY(otra.EsFichaMaestroDelCampo(nTexto + 1, &pi));
    QByteArray bytes, directos;
    otra.GetCampoBuffer(nTexto + 1, bytes);
    QVERIFY(otra.CalcularCampoPunteroIndirecto(nTexto + 1, directos));
    QVERIFY(!bytes.isEmpty());
    // Reading the field must give the same key as computing it directly.
    QCOMPARE(bytes, directos);
}

void tst_vcficha::ruta()
{
    VCMapObjeto *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro);
    CrearCampoPuntero(m_tabla->pTabla, pClientes, -1);
    Alta(pClientes, {{0, "5"}, {1, "Pi"}});
    FichaPrueba ficha(m_tabla->pTabla);
    QByteArray bytes("before");
    QVERIFY(ficha.GetCampoBuffer(QString("CLIENTES.ID"), bytes));
    QVERIFY(bytes.isEmpty());                                // a valid path, but there is no master record
    QVERIFY(!ficha.GetCampoBuffer(QString("OTRO.ID"), bytes));
    ficha.SetCampo(0, QString("5"));
    // The path makes the record fetch customer 5 by itself; the test doesn't call TicarMaestro()
    // first.
    QVERIFY(ficha.GetCampoBuffer(QString("CLIENTES.ID"), bytes));
    QCOMPARE(bytes.toHex(), QByteArray("000005"));
    QVERIFY(!ficha.GetCampoBuffer(QString("CLIENTES.OTRO"), bytes));
}

void tst_vcficha::inducir()
{
    VCMapObjeto *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro), *pOtros = Tabla("OTROS", EMITipoTabla::Maestro);
    m_tabla->Campo("TEXTO", ECampo::Alfa256, 20);
    CrearCampoPuntero(m_tabla->pTabla, pClientes, -1);
    Alta(pClientes, {{0, "5"}});
    FichaPrueba ficha(m_tabla->pTabla), cliente(pClientes), otro(pOtros);
    QVERIFY(cliente.Leer(1));
    // No field is named: the record finds the one that points to the customer's table, here field
    // 1.
    QVERIFY(ficha.InducirMaestro(&cliente));
    QCOMPARE(ficha.Texto(1), QString("5"));
    ficha.m_pRegistro->IgualaBuffers();
    // The same master once more is accepted but isn't a change.
    QVERIFY(ficha.InducirMaestro(&cliente));
    QVERIFY(!ficha.HaCambiado(1));
    // No field points to OTROS, so there is nowhere to put its code.
    QVERIFY(!ficha.InducirMaestro(&otro));
}

void tst_vcficha::extension()
{
    VCMapObjeto *pClientes = Tabla("CLIENTES", EMITipoTabla::Maestro);
    VCMapObjeto *pExtras = Tabla("EXTRAS", EMITipoTabla::MaestroExtension, pClientes);
    // Customer and extension refer to each other: EXTRAS has CLIENTES as its parent, and this
    // field leads from the customer to the extension. It follows code and name, so it is field 2.
    VCMapObjeto *pPuntero = CrearCampo(pClientes, ECampo::PunteroVirtual, "EXTRAS");
    pPuntero->SetDataPropiedad(FilaCampo::TablaEnlazada, pExtras->GetFullID());
    pPuntero->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::MaestroExtension));
    FichaPrueba cliente(pClientes);
    QCOMPARE(cliente.LocalizaCampoPunteroParaTablaExtension(pExtras->GetFullID()), 2);
    QCOMPARE(cliente.LocalizaCampoPunteroParaTablaExtension(pClientes->GetFullID()), -1);
    cliente.SetCampo(0, QString("5"));
    cliente.Agregar(0);

    // No extension is stored yet, so the result is a new record with its initial contents, which
    // already has the customer's code 5.
    VCFicha *pNueva = cliente.TicarMaestroOrInitContenidosMaestro(pPuntero->GetIdentificador());
    QVERIFY(pNueva && pNueva->m_bContenidosIniciados);
    QCOMPARE(static_cast<FichaPrueba *>(pNueva)->Texto(0), QString("5"));
    // The order of the calls matters. Deleting fails while there is no extension, creating works
    // once and is refused the second time, and after the deletion there is nothing left to lock.
    QVERIFY(!cliente.BajaFichaExtensionParaTablaExtension(pExtras->GetFullID(), 0));
    VCFicha *pExtension = cliente.AltaFichaExtensionParaTablaExtension(pExtras->GetFullID(), 0);
    QVERIFY(pExtension);
    QCOMPARE(static_cast<FichaPrueba *>(pExtension)->Texto(0), QString("5"));
    QVERIFY(!cliente.AltaFichaExtensionParaTablaExtension(pExtras->GetFullID(), 0));
    QVERIFY(cliente.BajaFichaExtensionParaTablaExtension(pExtras->GetFullID(), 0));
    QVERIFY(!cliente.GetLockFichaExtensionParaTablaExtension(pExtras->GetFullID(), 0));
}

QTEST_GUILESS_MAIN(tst_vcficha)
#include "tst_vcficha.moc"
