<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Pellow</name>
    <message>
        <source>Elija la aplicación</source>
        <translation>Choose the application</translation>
    </message>
    <message>
        <source>El usuario %1 no tiene ninguna aplicación en %2</source>
        <translation>The user %1 has no application on %2</translation>
    </message>
    <message>
        <source>Abriendo %1</source>
        <translation>Opening %1</translation>
    </message>
    <message>
        <source>No se ha podido abrir %1</source>
        <translation>%1 could not be opened</translation>
    </message>
</context>
<context>
    <name>VCVentanaCliente</name>
    <message>
        <source>El servidor %1 no responde</source>
        <translation>The server %1 is not responding</translation>
    </message>
    <message>
        <source>Servidor: &lt;b&gt;%1&lt;/b&gt;</source>
        <translation>Server: &lt;b&gt;%1&lt;/b&gt;</translation>
    </message>
    <message>
        <source>Calculadora</source>
        <translation>Calculator</translation>
    </message>
    <message>
        <source>&amp;Calculadora</source>
        <translation>&amp;Calculator</translation>
    </message>
    <message>
        <source>&amp;Acerca de...</source>
        <translation>&amp;About...</translation>
    </message>
    <message>
        <source>&amp;Herramientas</source>
        <translation>&amp;Tools</translation>
    </message>
    <message>
        <source>&amp;Impresoras lógicas...</source>
        <translation>&amp;Logical printers...</translation>
    </message>
    <message>
        <source>Cambiar la c&amp;ontraseña...</source>
        <translation>Cha&amp;nge password...</translation>
    </message>
    <message>
        <source>Este programa no ofrece &quot;%1&quot;</source>
        <translation>This program does not offer &quot;%1&quot;</translation>
    </message>
</context>
</TS>
