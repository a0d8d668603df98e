<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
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
    <message>
        <source>Debe cambiar la contraseña</source>
        <translation>You must change your password</translation>
    </message>
</context>
<context>
    <name>VCVentanaCliente</name>
    <message>
        <source>No hay fichas en %1</source>
        <translation>There are no records in %1</translation>
    </message>
    <message>
        <source>Buscar por &amp;palabras...</source>
        <translation>Search by &amp;words...</translation>
    </message>
    <message>
        <source>Buscar por &amp;trozos de palabras...</source>
        <translation>Search by &amp;parts of words...</translation>
    </message>
    <message>
        <source>&amp;Ver todos los campos de la lista</source>
        <translation>&amp;Show all fields of the list</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>Split into several</translation>
    </message>
    <message>
        <source>Se abrirán %1 vistas. ¿Continuar?</source>
        <translation>%1 views will open. Continue?</translation>
    </message>
    <message>
        <source>Campos duplicados</source>
        <translation>Duplicate fields</translation>
    </message>
    <message>
        <source>duplicados</source>
        <translation>duplicates</translation>
    </message>
    <message>
        <source>Ninguna ficha repite el contenido de ese campo</source>
        <translation>No two records have the same content in that field</translation>
    </message>
    <message>
        <source>No hay otro visor de %1</source>
        <translation>There is no other view of %1</translation>
    </message>
    <message>
        <source>Generar vista con otro visor</source>
        <translation>Open in another kind of view</translation>
    </message>
    <message>
        <source>Abra antes una lista de fichas</source>
        <translation>First open a list of records</translation>
    </message>
    <message>
        <source>La tabla %1 no tiene un índice para esta búsqueda</source>
        <translation>The table %1 has no index for this search</translation>
    </message>
    <message>
        <source>Seleccione antes una ficha</source>
        <translation>Select a record first</translation>
    </message>
    <message>
        <source>Plurales</source>
        <translation>Details</translation>
    </message>
    <message>
        <source>Ver los dibujos de la lista en carr&amp;usel...</source>
        <translation>Show the pictures of the list as a co&amp;ver flow...</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>Pictures</translation>
    </message>
    <message>
        <source>Dibujos o textos</source>
        <translation>Pictures or texts</translation>
    </message>
    <message>
        <source>Ver la lista con sus p&amp;lurales...</source>
        <translation>Show the list with its &amp;details...</translation>
    </message>
    <message>
        <source>Ver los &amp;dibujos o textos de la lista...</source>
        <translation>Show the pictures or te&amp;xts of the list...</translation>
    </message>
    <message>
        <source>P&amp;rocesos, colas y servicios</source>
        <translation>P&amp;rocesses, queues and services</translation>
    </message>
    <message>
        <source>Caché de &amp;fichas...</source>
        <translation>Record cac&amp;hes...</translation>
    </message>
    <message>
        <source>Hay procesos en segundo plano. El programa se cerrará cuando terminen.</source>
        <translation>Processes are running in the background. The program will close when they finish.</translation>
    </message>
    <message>
        <source>Si los detiene se deshará lo que tengan a medias, y los que esperan en una cola no se ejecutarán.</source>
        <translation>If you stop them, their unfinished work is undone, and those waiting in a queue will not run.</translation>
    </message>
    <message>
        <source>&amp;Detener y salir</source>
        <translation>&amp;Stop and quit</translation>
    </message>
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
    <message>
        <source>Página web</source>
        <translation>Web page</translation>
    </message>
    <message>
        <source>&quot;%1&quot; trabaja con una lista o una ficha abierta</source>
        <translation>&quot;%1&quot; works on a list or an open record</translation>
    </message>
</context>
</TS>
