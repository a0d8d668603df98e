<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>EsNombrePathValido</name>
    <message>
        <source>El nombre no puede estar vacío</source>
        <translation>The name can&apos;t be empty</translation>
    </message>
    <message>
        <source>El nombre no puede contener los caracteres .,-,&apos; &apos; al principio ni .,&apos; &apos; al final</source>
        <translation>The name can&apos;t begin with .,-,&apos; &apos; nor end with .,&apos; &apos;</translation>
    </message>
    <message>
        <source>El nombre no puede contener caracteres especiales (&lt;&gt;:&quot;/\|?]*)</source>
        <translation>The name can&apos;t have special characters (&lt;&gt;:&quot;/\|?]*)</translation>
    </message>
    <message>
        <source>El nombre no puede contener acentos</source>
        <translation>The name can&apos;t have accents</translation>
    </message>
    <message>
        <source>El nombre esta reservado(CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9]))</source>
        <translation>The name is reserved (CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9])</translation>
    </message>
</context>
<context>
    <name>QObject</name>
    <message>
        <source>Se han corregido diferencias con sus maestros en los campos
%1</source>
        <translation>Differences from their masters were mended in the fields
%1</translation>
    </message>
    <message>
        <source>proyecto de datos</source>
        <translation>data project</translation>
    </message>
    <message>
        <source>proyecto de aplicación</source>
        <translation>application project</translation>
    </message>
    <message>
        <source>El %1 %2 ha sido modificado.
¿Desea guardar los cambios?</source>
        <translation>The %1 %2 has been changed.
Do you want to save the changes?</translation>
    </message>
    <message>
        <source>No se puede añadir solución %1</source>
        <translation>The solution %1 can&apos;t be added</translation>
    </message>
</context>
<context>
    <name>VCBankItem</name>
    <message>
        <source>Nombre no válido en el banco de ficheros: %1</source>
        <translation>Not a valid name in the file bank: %1</translation>
    </message>
</context>
<context>
    <name>VCMapCaja</name>
    <message>
        <source>Database</source>
        <translation>Database</translation>
    </message>
    <message>
        <source>Databases</source>
        <translation>Databases</translation>
    </message>
    <message>
        <source>Aplicacion</source>
        <translation>Application</translation>
    </message>
    <message>
        <source>Aplicaciones</source>
        <translation>Applications</translation>
    </message>
    <message>
        <source>Objetos añadidos</source>
        <translation>Added objects</translation>
    </message>
</context>
<context>
    <name>VCMapEstibador</name>
    <message>
        <source>El servidor ha enviado un proyecto dañado</source>
        <translation>The server has sent a damaged project</translation>
    </message>
    <message>
        <source>Se ha releído la caja: %1</source>
        <translation>The project has been read again: %1</translation>
    </message>
    <message>
        <source>Sus cambios están en %1</source>
        <translation>Your changes are in %1</translation>
    </message>
    <message>
        <source>Proyecto no modificado</source>
        <translation>The project has not been changed</translation>
    </message>
    <message>
        <source>No se ha podido bloquear el proyecto: %1 %2

%3</source>
        <translation>The project could not be locked: %1 %2

%3</translation>
    </message>
    <message>
        <source>Cargando proyecto de datos: %1</source>
        <translation>Loading data project: %1</translation>
    </message>
    <message>
        <source>Cargando proyecto de aplicación: %1</source>
        <translation>Loading application project: %1</translation>
    </message>
    <message>
        <source>No se puede leer el proyecto %1: está dañado o es de otra versión</source>
        <translation>The project %1 can&apos;t be read: it is damaged or of another version</translation>
    </message>
    <message>
        <source>No se localiza el proyecto heredado</source>
        <translation>The inherited project can&apos;t be found</translation>
    </message>
    <message>
        <source>Revise el check Compartido de las soluciones compartidas</source>
        <translation>Check the Shared check box of the shared solutions</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Error de comunicación con %1</source>
        <translation>Error communicating with %1</translation>
    </message>
    <message>
        <source>Su enganche ha caducado. Vuelva a conectarse al servidor.</source>
        <translation>Your session has expired. Connect to the server again.</translation>
    </message>
    <message>
        <source>No se ha podido guardar el proyecto %1
%2</source>
        <translation>The project %1 could not be saved
%2</translation>
    </message>
    <message>
        <source>Nombre de fichero no válido: %1</source>
        <translation>Not a valid file name: %1</translation>
    </message>
    <message>
        <source>Es demasiado grande</source>
        <translation>It is too large</translation>
    </message>
    <message>
        <source>Modificar solución</source>
        <translation>Change a solution</translation>
    </message>
    <message>
        <source>Eliminar solución</source>
        <translation>Delete a solution</translation>
    </message>
</context>
<context>
    <name>VCProyectoCarpeta</name>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Varios</source>
        <translation>Miscellaneous</translation>
    </message>
    <message>
        <source>Papelera</source>
        <translation>Recycle bin</translation>
    </message>
    <message>
        <source>Atención</source>
        <translation>Attention</translation>
    </message>
    <message>
        <source>Dudosos</source>
        <translation>Doubtful</translation>
    </message>
    <message>
        <source>Marcados</source>
        <translation>Marked</translation>
    </message>
    <message>
        <source>Visuales</source>
        <translation>Visual</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Start</translation>
    </message>
    <message>
        <source>Comunicaciones</source>
        <translation>Communications</translation>
    </message>
    <message>
        <source>Utilidades</source>
        <translation>Tools</translation>
    </message>
    <message>
        <source>Archivo</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Entrada</source>
        <translation>Input</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>Output</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Resources</translation>
    </message>
    <message>
        <source>Procesos</source>
        <translation>Processes</translation>
    </message>
    <message>
        <source>Búsquedas</source>
        <translation>Searches</translation>
    </message>
    <message>
        <source>Lupas</source>
        <translation>Filters</translation>
    </message>
    <message>
        <source>Localizadores</source>
        <translation>Locators</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>Pictures</translation>
    </message>
    <message>
        <source>Menús</source>
        <translation>Menus</translation>
    </message>
    <message>
        <source>Rejillas</source>
        <translation>Grids</translation>
    </message>
    <message>
        <source>Casilleros</source>
        <translation>Card views</translation>
    </message>
    <message>
        <source>Árboles</source>
        <translation>Trees</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>Forms</translation>
    </message>
    <message>
        <source>Web</source>
        <translation>Web</translation>
    </message>
    <message>
        <source>Informes</source>
        <translation>Reports</translation>
    </message>
    <message>
        <source>Marco</source>
        <translation>Frame</translation>
    </message>
    <message>
        <source>Interfaz</source>
        <translation>Interface</translation>
    </message>
    <message>
        <source>Acciones y menús</source>
        <translation>Actions and menus</translation>
    </message>
    <message>
        <source>Objetos 1</source>
        <translation>Objects 1</translation>
    </message>
    <message>
        <source>Objetos 2</source>
        <translation>Objects 2</translation>
    </message>
    <message>
        <source>Objetos 3</source>
        <translation>Objects 3</translation>
    </message>
    <message>
        <source>Objetos 4</source>
        <translation>Objects 4</translation>
    </message>
    <message>
        <source>Objetos 5</source>
        <translation>Objects 5</translation>
    </message>
    <message>
        <source>Objetos 6</source>
        <translation>Objects 6</translation>
    </message>
    <message>
        <source>Objetos 7</source>
        <translation>Objects 7</translation>
    </message>
    <message>
        <source>Objetos 8</source>
        <translation>Objects 8</translation>
    </message>
    <message>
        <source>Objetos 9</source>
        <translation>Objects 9</translation>
    </message>
    <message>
        <source>Objetos 10</source>
        <translation>Objects 10</translation>
    </message>
</context>
</TS>
