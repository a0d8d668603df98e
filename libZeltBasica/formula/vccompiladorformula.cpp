/*
 * Compiles the text of a formula into steps for a stack machine, without building a syntax tree.
 * Expresion handles binary operators, Signo the minus signs before an operand and Operando the
 * operand itself, which can lead back to Expresion through brackets, indexes and arguments. Each
 * of them starts with m_palabra on its first word, leaves it on the word after its last one and
 * adds one value to the stack. Steps refer by index to the literals and names in m_a. An error is
 * thrown as a Fallo, which Compila catches.
 */
#include "vccompiladorformula.h"
#include "funcionesformula.h"
#include "idiomaformula.h"
#include "vccalculador.h"
#include <QCoreApplication>
#include <QScopedValueRollback>

using Lexico = VCLexicoFormula;

namespace {

// Brackets, indexes and argument lists share the counter m_nAnidados. The limit turns a very deep
// formula into an error before the recursion exhausts the call stack.
constexpr int AnidadosMaximos = 200;

// nNivel: precedence, 1 is the lowest. nNumero: the operator's VCPasoFormula::EPaso; "&" and "|" have other
// numbers, since they are compiled to jumps.
struct Operador
{
    char c;
    int nNivel;
    int nNumero;
};
// Numbers below 9 are cast to EPaso in EmiteOperador, so they must follow that enumeration, and
// they must stay below 16 to fit beside the literal's index in CampoConLiteral.
constexpr Operador aOperadores[] = {{'|', 1, 10}, {'&', 2, 9}, {'=', 3, 5}, {'!', 3, 6}, {'>', 3, 7}, {'<', 3, 8},
    {'+', 4, 0}, {'-', 4, 1}, {'*', 5, 2}, {'/', 5, 3}, {'%', 5, 4}};

char const *const szFaltaParentesis = QT_TRANSLATE_NOOP("VCCalculador", "Error: Falta cierre de paréntesis");
char const *const szFaltaCorchete = QT_TRANSLATE_NOOP("VCCalculador", "Error: Falta cierre de corchete");
char const *const szFaltaComilla = QT_TRANSLATE_NOOP("VCCalculador", "Error: Falta cierre de comillas");
char const *const szFaltaOperando = QT_TRANSLATE_NOOP("VCCalculador", "Error: Falta un operando");
char const *const szDesconocido = QT_TRANSLATE_NOOP("VCCalculador", "Error. Símbolo desconocido: %1");
char const *const szParametros = QT_TRANSLATE_NOOP("VCCalculador", "Error. Número de parámetros incorrecto: %1");
char const *const szAnidada = QT_TRANSLATE_NOOP("VCCalculador", "Error. Fórmula demasiado anidada");
char const *const szSinParentesis = QT_TRANSLATE_NOOP("VCCalculador", "Error. Función sin paréntesis %1");
char const *const szDllSinParentesis = QT_TRANSLATE_NOOP("VCCalculador", "Error. Función de dll sin paréntesis");
char const *const szDllSintaxis = QT_TRANSLATE_NOOP("VCCalculador", "Error. La sintaxis ha de ser dll:IDREFDLL.IDFUNCION(x)");

// Functions of boxes, libraries and instances accept any number of arguments of any type.
// An empty argument is an empty text.
const VCFilaFuncion filaDeCaja = {"", "", "T", 'V', nullptr};
// The maximum is 0xFFFF because a step keeps the number of arguments in 16 bits. Argumentos
// recognises this object by its address.
const VCFuncionFormula funcionDeCaja = {&filaDeCaja, QString(), 0, 0xFFFF};

bool EsRuta(QStringRef const &sz)
{
    for (QStringRef const &szParte : sz.split(QLatin1Char('.'))) {
        if (!Lexico::EsIdentificador(szParte))
            return false;
    }
    return true;
}

}

// An empty formula is valid and gets no steps, not even Fin. After an error the steps, literals
// and names are emptied, so nothing half compiled remains.
void VCCompiladorFormula::Compila()
{
    try {
        Avanza();
        if (m_palabra.ePalabra == Lexico::eFin)
            return;
        Expresion(0);
        if (m_palabra.ePalabra != Lexico::eFin)
            Desconocido();
        Emite(Paso::Fin, 0);
    } catch (Fallo const &fallo) {
        m_a.m_szError = fallo.szTexto;
        m_a.m_szErrorDe = fallo.szDe;
        m_a.m_pasos.clear();
        m_a.m_literales.clear();
        m_a.m_nombres.clear();
        return;
    }
    // The tests with <= depend on the order of EPaso and EOrigen, so a new enumerator in the
    // middle can change which formulas count as numeric. A single step with a text literal is
    // enough to clear the flag.
    m_a.m_bSoloNumeros = true;
    for (Paso const &paso : m_a.m_pasos) {
        const bool bOrigen = paso.eOrigen <= Paso::Variable
            && (paso.eOrigen != Paso::Literal || m_a.m_literales[size_t(paso.nIndice)].GetTipo() == VCDato::eNumero);
        if (!bOrigen || !(paso.ePaso <= Paso::Condicion || paso.ePaso == Paso::SaltaSiFalso || paso.ePaso == Paso::SaltaSiCierto || paso.ePaso == Paso::Fin))
            m_a.m_bSoloNumeros = false;
    }
}

void VCCompiladorFormula::Desconocido() const
{
    throw Fallo {szDesconocido, m_lexico.SimboloDesconocido(m_palabra)};
}

void VCCompiladorFormula::Desconocido(QStringRef const &sz) const
{
    throw Fallo {szDesconocido, sz.toString()};
}

void VCCompiladorFormula::Cierra(char c)
{
    if (m_palabra.ePalabra == Lexico::eFin)
        throw Fallo {c == ')' ? szFaltaParentesis : szFaltaCorchete, QString()};
    if (!Es(c))
        Desconocido();
    Avanza();
}

// Compiles operators that bind tighter than nNivel. In 1+2*3 the right side of + is read with
// level 4, and * with level 5 is taken there, so 2*3 comes first. In 10-4-3 the right side stops
// at the second -, since 4 isn't above 4, and the loop goes on from the left: (10-4)-3 = 3.
void VCCompiladorFormula::Expresion(int nNivel)
{
    const int nIzquierda = Aqui();
    Signo();
    while (m_palabra.ePalabra == Lexico::eDelimitador) {
        Operador const *pOperador = nullptr;
        for (Operador const &operador : aOperadores) {
            if (Es(operador.c))
                pOperador = &operador;
        }
        // Delimiters that aren't operators, such as ")" or ",", are left to the caller.
        if (!pOperador || pOperador->nNivel <= nNivel)
            return;
        Avanza();
        // A & B becomes load A, SaltaSiFalso, load B, Condicion. If the left side decides, the
        // right side isn't evaluated. The effect -1 removes the left value when no jump is made,
        // which makes room for the right one, so both ways end at the same height.
        if (pOperador->nNumero >= 9) {
            const int nSalto = EmiteSalto(pOperador->nNumero == 9 ? Paso::SaltaSiFalso : Paso::SaltaSiCierto, -1);
            const int nDerecha = Aqui();
            Expresion(pOperador->nNivel);
            // CampoConLiteral already gives 1 or 0.
            if (Aqui() != nDerecha + 1 || m_a.m_pasos.back().ePaso != Paso::CampoConLiteral)
                Emite(Paso::Condicion, 0);
            Apunta(nSalto);
        } else {
            const int nDerecha = Aqui();
            Expresion(pOperador->nNivel);
            EmiteOperador(pOperador->nNumero, nIzquierda, nDerecha);
        }
    }
}

// A sign binds tighter than any binary operator: -2*3 is (-2)*3. The signs are counted in a loop,
// so a long row needs no recursion and at most two Niega steps.
void VCCompiladorFormula::Signo()
{
    int nSignos = 0;
    for (; Es('-'); nSignos++)
        Avanza();
    const int nInicio = Aqui();
    Operando();
    if (!nSignos)
        return;
    if (Aqui() == nInicio + 1 && m_a.m_pasos.back().eOrigen == Paso::Literal) {
        VCValorFormula &valor = m_a.m_literales.back();
        valor = VCValorFormula(-valor.GetValor());
        if (nSignos % 2 == 0)
            valor = VCValorFormula(-valor.GetValor());
        return;
    }
    Emite(Paso::Niega, 0);
    if (nSignos % 2 == 0)
        Emite(Paso::Niega, 0);
}

void VCCompiladorFormula::Operando()
{
    switch (m_palabra.ePalabra) {
    case Lexico::eFin:
    case Lexico::eDelimitador: throw Fallo {szFaltaOperando, QString()};
    case Lexico::eAbre: {
        const QScopedValueRollback<int> nivel(m_nAnidados, m_nAnidados + 1);
        if (m_nAnidados > AnidadosMaximos)
            throw Fallo {szAnidada, QString()};
        Avanza();
        Expresion(0);
        Cierra(')');
        break;
    }
    case Lexico::eTexto: Texto(); break;
    case Lexico::eNombre: Nombre(); break;
    case Lexico::eVariableLocal: {
        const QStringRef sz = m_lexico.Nombre(m_palabra);
        if (m_palabra.bRota || !Lexico::EsIdentificador(sz))
            Desconocido();
        const int nNombre = AgregaNombre(VCNombreFormula::Variable, sz.toString());
        Avanza();
        Elemento(Paso::Elemento, nNombre);
        break;
    }
    case Lexico::eCampo: CampoOFuncion(false); break;
    case Lexico::eCampoExtension: CampoOFuncion(true); break;
    case Lexico::eVariableGlobal: Referencia(VCNombreFormula::Global, Paso::Global); break;
    case Lexico::eConstante: Referencia(VCNombreFormula::Constante, Paso::Constante); break;
    case Lexico::eLlamada: Llamada(); break;
    case Lexico::eFuncion: LlamadaDeCaja(VCNombreFormula::Funcion, Paso::LlamaFuncion); break;
    case Lexico::eLibreria: LlamadaDeCaja(VCNombreFormula::Libreria, Paso::LlamaLibreria); break;
    case Lexico::eRemota: LlamadaDeCaja(VCNombreFormula::Remota, Paso::LlamaRemota); break;
    }
}

void VCCompiladorFormula::Texto()
{
    if (m_palabra.bRota)
        throw Fallo {szFaltaComilla, QString()};
    const QStringRef sz = m_lexico.Recorta(m_palabra.nInicio, m_palabra.nFin);
    EmiteLiteral(VCCalculador::ConvierteSecuenciasDeEscape(sz.mid(1, sz.size() - 2).toString()));
    Avanza();
}

void VCCompiladorFormula::Nombre()
{
    const QStringRef sz = m_lexico.Nombre(m_palabra);
    const Lexico::EClaseNombre eClase = m_palabra.bRota ? Lexico::eDesconocido : Lexico::ClaseNombre(sz);
    switch (eClase) {
    case Lexico::eNumero: {
        VCDecimal n;
        n.setFromString(sz.toString());
        EmiteLiteral(n);
        break;
    }
    case Lexico::eHexadecimal:
    case Lexico::eBinario: {
        bool bCabe = false;
        // Skips the two characters of the prefix. A value wider than 64 bits leaves bCabe false
        // and becomes an unknown symbol.
        const qulonglong n = sz.mid(2).toULongLong(&bCabe, eClase == Lexico::eHexadecimal ? 16 : 2);
        if (!bCabe)
            Desconocido();
        EmiteLiteral(VCDecimal(n));
        break;
    }
    case Lexico::eSistema: Emite(Paso::Carga, 1, Paso::Sistema, BuscaVariableSistema(sz)); break;
    case Lexico::eLocal: {
        const int nNombre = AgregaNombre(VCNombreFormula::Variable, sz.toString());
        Avanza();
        Elemento(Paso::Elemento, nNombre);
        // Elemento has to see whether "[" follows, so the word was consumed before it; a break
        // would lead to a second Avanza and lose a word.
        return;
    }
    case Lexico::eDesconocido: Desconocido();
    }
    Avanza();
}

// Compiles the access to a variable, or to an element of it if "[" follows.
void VCCompiladorFormula::Elemento(Paso::EPaso ePaso, int nNombre)
{
    if (!Es('[')) {
        Emite(Paso::Carga, 1, ePaso == Paso::Elemento ? Paso::Variable : Paso::Global, nNombre);
        return;
    }
    const QScopedValueRollback<int> nivel(m_nAnidados, m_nAnidados + 1);
    if (m_nAnidados > AnidadosMaximos)
        throw Fallo {szAnidada, QString()};
    Avanza();
    Expresion(0);
    Cierra(']');
    Emite(ePaso, 0, Paso::Pila, nNombre);
}

void VCCompiladorFormula::CampoOFuncion(bool bExtension)
{
    QStringRef szRuta = m_lexico.Nombre(m_palabra);
    const int nPunto = szRuta.indexOf(QLatin1Char('.'));
    if (m_palabra.bRota || !EsRuta(szRuta) || (bExtension && nPunto < 0))
        Desconocido();
    int nNombre;
    // For a ## path the part before the first full stop is the table: "T.F.G" gives id T and the
    // name "F.G". AgregaNombre doesn't set id for this class, so it is set here.
    if (bExtension) {
        nNombre = AgregaNombre(VCNombreFormula::CampoExtension, szRuta.mid(nPunto + 1).toString());
        m_a.m_nombres.back().id.SetID(szRuta.left(nPunto).toString());
    } else {
        nNombre = AgregaNombre(VCNombreFormula::Campo, szRuta.toString());
    }
    Avanza();
    if (!Es(':')) {
        Emite(Paso::Carga, 1, bExtension ? Paso::CampoExtension : Paso::Campo, nNombre);
        return;
    }
    Avanza();
    if (m_palabra.ePalabra == Lexico::eFin || m_palabra.ePalabra == Lexico::eDelimitador)
        throw Fallo {szFaltaOperando, QString()};
    const QString szFuncion = m_lexico.Nombre(m_palabra).toString() + QLatin1Char('(');
    const int nFuncion = m_palabra.ePalabra == Lexico::eLlamada ? VCCalculador::AveriguaFuncionCampo(szFuncion.constData()) : -1;
    if (nFuncion < 0)
        Desconocido();
    static const VCFilaFuncion filaFormato = {"", "", "T", 'T', nullptr}, filaNombre = {"", "", "TT", 'T', nullptr};
    VCFuncionFormula funcion = {&filaFormato, VCCalculador::GetSintaxFuncCampo(nFuncion), 0, 0};
    if (nFuncion == VCCalculador::eFormatValue) {
        funcion.nMinimo = funcion.nMaximo = 1;
    } else if (nFuncion == VCCalculador::eGetName) {
        funcion.pFila = &filaNombre;
        funcion.nMaximo = 2;
    }
    Avanza();
    const int nArgumentos = Argumentos(funcion);
    // nDato packs the function into the low byte and the number of arguments above it: two
    // arguments give nFuncion + 512. The function must therefore stay below 256.
    Emite(Paso::FuncionCampo, 1 - nArgumentos, Paso::Pila, nNombre, nFuncion + 256 * nArgumentos);
}

void VCCompiladorFormula::Referencia(VCNombreFormula::EClase eClase, Paso::EOrigen eOrigen)
{
    const QStringRef sz = m_lexico.Nombre(m_palabra);
    if (m_palabra.bRota || !Lexico::EsReferencia(sz))
        Desconocido();
    const int nNombre = AgregaNombre(eClase, sz.toString());
    Avanza();
    if (eClase == VCNombreFormula::Global)
        Elemento(Paso::ElementoGlobal, nNombre);
    else
        Emite(Paso::Carga, 1, eOrigen, nNombre);
}

void VCCompiladorFormula::Llamada()
{
    const QStringRef sz = m_lexico.Nombre(m_palabra);
    const int nFuncion = m_palabra.bRota ? -1 : BuscaFuncionFormula(sz.toString());
    if (nFuncion < 0)
        Desconocido(sz);
    VCFuncionFormula const &funcion = FuncionFormula(nFuncion);
    Avanza();
    if (funcion.pFila->EsPerezosa()) {
        LlamadaPerezosa(funcion);
    } else if (funcion.pFila->TomaNombre()) {
        LlamadaConNombre(funcion);
    } else {
        const int nArgumentos = Argumentos(funcion);
        Emite(Paso::Funcion, 1 - nArgumentos, Paso::Pila, nArgumentos, nFuncion);
    }
}

// nPrimero is the number of the first argument to read. 1 means that the caller has consumed "(",
// argument 0 and the comma.
int VCCompiladorFormula::Argumentos(VCFuncionFormula const &funcion, int nPrimero)
{
    const auto nada = [](int) {};
    return Argumentos(funcion, nPrimero, nada, nada);
}

// Compiles the arguments, from "(" to ")", and returns their number. An empty argument is compiled as the empty value of its
// type; one that can have any type is an error. Empty optional arguments at the end are left out. Calls antes(number) and
// despues(number) around each compiled argument.
template <typename Antes, typename Despues>
int VCCompiladorFormula::Argumentos(VCFuncionFormula const &funcion, int nPrimero, Antes antes, Despues despues)
{
    const QScopedValueRollback<int> nivel(m_nAnidados, m_nAnidados + 1);
    if (m_nAnidados > AnidadosMaximos)
        throw Fallo {szAnidada, QString()};
    // Empty arguments are counted first and emitted when a filled one follows. In f(1,,3,,) the
    // second is emitted just before the 3, and at ")" n is 3 and nVacios 2.
    int n = nPrimero, nVacios = 0;
    const auto ponVacios = [&] {
        for (; nVacios; nVacios--, n++) {
            if (funcion.Lee(n) == 'V')
                throw Fallo {szFaltaOperando, QString()};
            antes(n);
            EmiteLiteral(VCValorFormula::Vacio(funcion.Lee(n)));
            despues(n);
        }
    };
    if (!nPrimero)
        Avanza();                                        // the "("
    // f() has no argument, but f(,) has two empty ones. With nPrimero 1 a ")" directly after the
    // comma counts as an empty argument.
    if (nPrimero || !Es(')')) {
        for (;;) {
            if (Es(',') || Es(')')) {
                nVacios++;
            } else {
                ponVacios();
                antes(n);
                Expresion(0);
                despues(n);
                n++;
            }
            if (!Es(','))
                break;
            Avanza();
        }
    }
    if (m_palabra.ePalabra == Lexico::eFin)
        throw Fallo {szFaltaParentesis, QString()};
    if (!Es(')'))
        Desconocido();
    // Taken before nVacios is reduced, so surplus commas still count as too many arguments.
    const bool bDemasiados = n + nVacios > funcion.nMaximo;
    // Functions with a fixed signature keep just the empty ones that the minimum needs: with a
    // minimum of 2, n = 1 and nVacios = 3, one is left. Functions of boxes keep them all, as f(1,)
    // passes two arguments there.
    if (&funcion != &funcionDeCaja)
        nVacios = qMin(nVacios, qMax(0, funcion.nMinimo - n));
    if (bDemasiados || n + nVacios < funcion.nMinimo) {
        const bool bTabla = funcion.pFila->szSintaxis[0];
        throw Fallo {szParametros, bTabla ? TraduceSintaxis(funcion.pFila->szSintaxis) : funcion.szNombre};
    }
    ponVacios();
    Avanza();
    return n;
}

// True: only empty arguments follow before the ")".
bool VCCompiladorFormula::SoloQuedanVacios()
{
    // Avanza moves both m_palabra and m_lexico, so this look ahead must restore both; otherwise
    // Argumentos would miss the commas.
    const QScopedValueRollback<VCLexicoFormula::Palabra> palabra(m_palabra);
    const VCLexicoFormula lexico(m_lexico);
    while (Es(','))
        Avanza();
    const bool bVacios = Es(')');
    m_lexico = lexico;
    return bVacios;
}

// Puts jumps between the arguments with the calls that Argumentos makes around each, so that
// arguments not needed are skipped at run time. Targets that lie ahead are filled in later by
// Apunta.
void VCCompiladorFormula::LlamadaPerezosa(VCFuncionFormula const &funcion)
{
    const VCFilaFuncion::EForma eForma = funcion.pFila->eForma;
    const auto nada = [](int) {};
    QVector<int> alFinal;                                // jumps to the end of the function
    // The layout is condition, SaltaSiCero, first result, Salta, second result: the first jump
    // leads to the second result, the other to the end.
    if (eForma == VCFilaFuncion::Si) {
        int nSiNo = 0;
        Argumentos(funcion, 0, [&](int n) {
            if (n == 1) {
                nSiNo = EmiteSalto(Paso::SaltaSiCero, -1);
            } else if (n == 2) {
                alFinal.append(EmiteSalto(Paso::Salta, -1));
                Apunta(nSiNo);
            }
        }, nada);
    } else if (eForma == VCFilaFuncion::Y || eForma == VCFilaFuncion::O || eForma == VCFilaFuncion::PrimeroLleno) {
        const Paso::EPaso ePaso = eForma == VCFilaFuncion::Y ? Paso::SaltaSiFalso
            : eForma == VCFilaFuncion::O                     ? Paso::SaltaSiCierto
                                                             : Paso::SaltaSiLleno;
        Argumentos(funcion, 0, [&](int n) {
            // From the second argument on, a jump first tests the value before it; if that
            // decides, the jump leaves it as the result.
            if (n)
                alFinal.append(EmiteSalto(ePaso, -1));
        }, nada);
        if (eForma != VCFilaFuncion::PrimeroLleno)
            Emite(Paso::Condicion, 0);
    } else {
        // The value that decides stays on the stack until the result replaces it.
        int nSiguiente = 0, nPrimerResultado = 0;
        bool bOtro = false;                              // the last argument is the result if no case matches
        const bool bCaso = eForma == VCFilaFuncion::Caso;
        Argumentos(funcion, 0, [&](int n) {
            // With Caso the arguments are value, case, result, case, result and so on, so even
            // numbers from 2 are results. In the other form everything after the value is a
            // result.
            const bool bResultado = n && (!bCaso || n % 2 == 0);
            if (n > 1 && (!bCaso || n % 2)) {            // the previous argument was a result
                alFinal.append(EmiteSalto(Paso::Salta, -1));
                Apunta(nSiguiente);
            }
            if (!bCaso && n) {
                if (n > 0xFFFF)
                    throw Fallo {szParametros, TraduceSintaxis(funcion.pFila->szSintaxis)};
                nSiguiente = EmiteSalto(Paso::SaltaSiNoEs, 0, n);
            }
            // 0 can mark "none yet", because the steps of the value come before any result.
            if (bResultado && !nPrimerResultado)
                nPrimerResultado = Aqui();
        }, [&](int n) {
            if (!bCaso || n % 2 == 0)
                return;
            // An odd argument from 3 on that closes the list is the default. In (A, 1, x, 2, y, z)
            // that is z, number 5; it gets no comparison, and a failed comparison with 2 jumps
            // straight to it.
            bOtro = n > 1 && SoloQuedanVacios();
            if (!bOtro)
                nSiguiente = EmiteSalto(Paso::SaltaSiNoCaso, -1);
        });
        if (!bOtro) {
            alFinal.append(EmiteSalto(Paso::Salta, -1));
            Apunta(nSiguiente);
            Emite(Paso::SinCaso, 1, Paso::Pila, nPrimerResultado);
        }
        for (int nSalto : qAsConst(alFinal))
            Apunta(nSalto);
        // Every way arrives here with the deciding value below the result, and this step removes
        // the former.
        Emite(Paso::FinEleccion, -1);
        return;
    }
    for (int nSalto : qAsConst(alFinal))
        Apunta(nSalto);
}

// The first argument is a name and isn't evaluated: a field without a path for ValorAntiguo,
// otherwise a local variable in either spelling.
void VCCompiladorFormula::LlamadaConNombre(VCFuncionFormula const &funcion)
{
    const VCFilaFuncion::EForma eForma = funcion.pFila->eForma;
    Avanza();                                            // the "("
    if (Es(')'))
        throw Fallo {szParametros, TraduceSintaxis(funcion.pFila->szSintaxis)};
    if (m_palabra.ePalabra == Lexico::eFin || m_palabra.ePalabra == Lexico::eDelimitador)
        throw Fallo {szFaltaOperando, QString()};
    const bool bCampo = eForma == VCFilaFuncion::ValorAntiguo;
    const QStringRef sz = m_lexico.Nombre(m_palabra);
    const bool bVariable = m_palabra.ePalabra == Lexico::eVariableLocal
        || (m_palabra.ePalabra == Lexico::eNombre && Lexico::ClaseNombre(sz) == Lexico::eLocal);
    if (m_palabra.bRota || !Lexico::EsIdentificador(sz) || !(bCampo ? m_palabra.ePalabra == Lexico::eCampo : bVariable))
        Desconocido();
    const int nNombre = AgregaNombre(bCampo ? VCNombreFormula::Campo : VCNombreFormula::Variable, sz.toString());
    Avanza();
    if (Es(',')) {
        Avanza();
        Argumentos(funcion, 1);
    } else {
        if (m_palabra.ePalabra != Lexico::eFin && !Es(')'))
            Desconocido();
        if (Es(')') && funcion.nMinimo > 1)
            throw Fallo {szParametros, TraduceSintaxis(funcion.pFila->szSintaxis)};
        Cierra(')');
    }
    if (eForma == VCFilaFuncion::PonVariable)
        Emite(Paso::PonVariable, 0, Paso::Pila, nNombre);
    else
        Emite(bCampo ? Paso::ValorAntiguo : Paso::MideArray, 1, Paso::Pila, nNombre);
}

void VCCompiladorFormula::LlamadaDeCaja(VCNombreFormula::EClase eClase, Paso::EPaso ePaso)
{
    const QStringRef sz = m_lexico.Nombre(m_palabra);
    if (m_palabra.bRota)
        Desconocido();
    if (!m_palabra.bLlama)
        throw eClase == VCNombreFormula::Libreria ? Fallo {szDllSinParentesis, QString()} : Fallo {szSinParentesis, sz.toString()};
    const int nUltimo = sz.lastIndexOf(QLatin1Char('.'));
    int nNombre;
    if (eClase == VCNombreFormula::Funcion) {
        if (!Lexico::EsReferencia(sz))
            Desconocido();
        nNombre = AgregaNombre(eClase, sz.toString());
    } else {
        // box.kcd@LIBRARY.FUNCTION has two full stops, INSTANCE.FUNCTION one.
        if (eClase == VCNombreFormula::Libreria && sz.count(QLatin1Char('.')) != 2)
            throw Fallo {szDllSintaxis, QString()};
        const QStringRef szDueno = sz.left(nUltimo);
        const bool bDueno = eClase == VCNombreFormula::Libreria ? Lexico::EsReferencia(szDueno) : Lexico::EsIdentificador(szDueno);
        if (nUltimo < 0 || !bDueno || !Lexico::EsIdentificador(sz.mid(nUltimo + 1)))
            Desconocido();
        nNombre = AgregaNombre(eClase, szDueno.toString());
        m_a.m_nombres.back().id.SetID(sz.mid(nUltimo + 1).toString());
    }
    Avanza();
    const int nArgumentos = Argumentos(funcionDeCaja);
    // EvaluaLlamada reads a[0] to a[2] without a test, so three arguments must exist here; empty
    // ones count.
    if (eClase == VCNombreFormula::Remota && nArgumentos < 3)
        throw Fallo {szParametros, TraduceSintaxis("rfc:INSTANCIA.FUNCION(servidor, usuario, contraseña, [...])")};
    Emite(ePaso, 1 - nArgumentos, Paso::Pila, nNombre, nArgumentos);
}

// nEfecto is the net change of the stack's height, and m_a.m_nAltura keeps the greatest height.
// For f(A, B) the height goes 1, 2 and then, with effect -1, back to 1, so the maximum is 2.
void VCCompiladorFormula::Emite(Paso::EPaso ePaso, int nEfecto, Paso::EOrigen eOrigen, int nIndice, int nDato)
{
    m_a.m_pasos.push_back({ePaso, eOrigen, quint16(nDato), nIndice});
    m_nAltura += nEfecto;
    m_a.m_nAltura = qMax(m_a.m_nAltura, m_nAltura);
}

// Returns the index of the jump, whose target stays 0 until Apunta sets it.
int VCCompiladorFormula::EmiteSalto(Paso::EPaso ePaso, int nEfecto, int nDato)
{
    Emite(ePaso, nEfecto, Paso::Pila, 0, nDato);
    return Aqui() - 1;
}

void VCCompiladorFormula::EmiteLiteral(VCValorFormula &&valor)
{
    m_a.m_literales.push_back(std::move(valor));
    Emite(Paso::Carga, 1, Paso::Literal, int(m_a.m_literales.size()) - 1);
}

// Merges a right operand that is a single load into the operator's step, and computes an operation of two literals at once.
// No jump can lead into the merged steps, because an operand that contains jumps has several steps.
void VCCompiladorFormula::EmiteOperador(int nOperador, int nIzquierda, int nDerecha)
{
    std::vector<Paso> &pasos = m_a.m_pasos;
    if (Aqui() != nDerecha + 1 || pasos.back().ePaso != Paso::Carga) {
        Emite(Paso::EPaso(nOperador), -1);
        return;
    }
    const Paso derecha = pasos.back();
    pasos.pop_back();
    // The load is taken back with its height. The maximum isn't lowered and can be one above what
    // is needed.
    m_nAltura--;
    // Aqui() must show that the left side is one step. In A-2-3 the last step also has a literal,
    // but it is the merged "-2"; computing 2-3 there would give A-(-1).
    if (derecha.eOrigen == Paso::Literal && Aqui() == nIzquierda + 1 && pasos.back().eOrigen == Paso::Literal) {
        VCValorFormula &izquierda = m_a.m_literales[size_t(pasos.back().nIndice)];
        izquierda.Opera(nOperador, m_a.m_literales.back());
        m_a.m_literales.pop_back();
        return;
    }
    // nDato holds the operator in its low 4 bits and the literal's index in the other 12, hence
    // the limit 0x1000: = (5) with literal 3 gives 53. The literal must stay in m_literales, since
    // the step refers to it.
    if (derecha.eOrigen == Paso::Literal && nOperador >= Paso::Igual && derecha.nIndice < 0x1000 && Aqui() == nIzquierda + 1
        && pasos.back().ePaso == Paso::Carga && pasos.back().eOrigen == Paso::Campo && m_a.m_literales.back().GetTipo() <= VCDato::eTexto) {
        pasos.back().ePaso = Paso::CampoConLiteral;
        pasos.back().nDato = quint16(nOperador + 16 * derecha.nIndice);
        return;
    }
    Emite(Paso::EPaso(nOperador), 0, derecha.eOrigen, derecha.nIndice);
}

// A repeated name gets a new entry each time. Global to Libreria is a range of EClase, so the
// order of that enumeration matters. For CampoExtension and Remota the caller sets id, and a Campo
// path with full stops gets neither id nor ref.
int VCCompiladorFormula::AgregaNombre(VCNombreFormula::EClase eClase, QString const &sz)
{
    m_a.m_nombres.emplace_back(eClase, sz);
    VCNombreFormula &nombre = m_a.m_nombres.back();
    if (eClase == VCNombreFormula::Variable || (eClase == VCNombreFormula::Campo && !sz.contains(QLatin1Char('.'))))
        nombre.id.SetID(sz);
    else if (eClase >= VCNombreFormula::Global && eClase <= VCNombreFormula::Libreria)
        nombre.ref.SetID(sz);
    return int(m_a.m_nombres.size()) - 1;
}
