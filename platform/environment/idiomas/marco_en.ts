<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>&amp;Deshacer</source>
        <translation>&amp;Undo</translation>
    </message>
    <message>
        <source>&amp;Rehacer</source>
        <translation>&amp;Redo</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>Cu&amp;t</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>&amp;Copy</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>&amp;Paste</translation>
    </message>
    <message>
        <source>Pegar para otra tab&amp;la...</source>
        <translation>Paste for &amp;another table...</translation>
    </message>
    <message>
        <source>&amp;Conectar...</source>
        <translation>&amp;Connect...</translation>
    </message>
    <message>
        <source>&amp;Desconectar</source>
        <translation>&amp;Disconnect</translation>
    </message>
    <message>
        <source>&amp;Mensajes y alertas</source>
        <translation>&amp;Messages and alerts</translation>
    </message>
    <message>
        <source>&amp;Abrir solución...</source>
        <translation>&amp;Open solution...</translation>
    </message>
    <message>
        <source>&amp;Guardar todo</source>
        <translation>&amp;Save all</translation>
    </message>
    <message>
        <source>Todo está guardado</source>
        <translation>Everything is saved</translation>
    </message>
    <message>
        <source>&amp;Cerrar solución</source>
        <translation>&amp;Close solution</translation>
    </message>
    <message>
        <source>&amp;Propiedades de la solución...</source>
        <translation>Solution &amp;properties...</translation>
    </message>
    <message>
        <source>&amp;Salir</source>
        <translation>E&amp;xit</translation>
    </message>
    <message>
        <source>&amp;Desproteger</source>
        <translation>Check &amp;out</translation>
    </message>
    <message>
        <source>&amp;Guardar</source>
        <translation>&amp;Save</translation>
    </message>
    <message>
        <source>Guardar y &amp;proteger</source>
        <translation>Save and check &amp;in</translation>
    </message>
    <message>
        <source>Des&amp;cartar cambios y proteger</source>
        <translation>&amp;Discard changes and check in</translation>
    </message>
    <message>
        <source>&amp;Recargar</source>
        <translation>&amp;Reload</translation>
    </message>
    <message>
        <source>Calculadora</source>
        <translation>Calculator</translation>
    </message>
    <message>
        <source>Servidor: &lt;b&gt;%1&lt;/b&gt;</source>
        <translation>Server: &lt;b&gt;%1&lt;/b&gt;</translation>
    </message>
    <message>
        <source>Editor de &amp;informes...</source>
        <translation>&amp;Report editor...</translation>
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
        <source>Mensajes</source>
        <translation>Messages</translation>
    </message>
    <message>
        <source>&amp;Nuevo objeto...</source>
        <translation>&amp;New object...</translation>
    </message>
    <message>
        <source>Crear re&amp;jilla avanzada</source>
        <translation>Create ad&amp;vanced grid</translation>
    </message>
    <message>
        <source>&amp;Abrir</source>
        <translation>&amp;Open</translation>
    </message>
    <message>
        <source>&amp;Localizar en el proyecto</source>
        <translation>&amp;Locate in project</translation>
    </message>
    <message>
        <source>&amp;Renombrar</source>
        <translation>&amp;Rename</translation>
    </message>
    <message>
        <source>&amp;Eliminar</source>
        <translation>&amp;Delete</translation>
    </message>
    <message>
        <source>Nueva &amp;carpeta</source>
        <translation>New &amp;folder</translation>
    </message>
    <message>
        <source>Nueva &amp;subcarpeta</source>
        <translation>New &amp;subfolder</translation>
    </message>
    <message>
        <source>&amp;Ordenar</source>
        <translation>Sor&amp;t</translation>
    </message>
    <message>
        <source>S&amp;ubir</source>
        <translation>Move &amp;up</translation>
    </message>
    <message>
        <source>&amp;Bajar</source>
        <translation>Move do&amp;wn</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>Solution</translation>
    </message>
    <message>
        <source>Proyecto</source>
        <translation>Project</translation>
    </message>
    <message>
        <source>Objetos</source>
        <translation>Objects</translation>
    </message>
    <message>
        <source>Abra un objeto del proyecto con doble clic o con Intro.</source>
        <translation>Open an object of the project with a double click or with Enter.</translation>
    </message>
    <message>
        <source>Abra una solución de este equipo o de un servidor, o cree una nueva.</source>
        <translation>Open a solution on this computer or on a server, or create a new one.</translation>
    </message>
    <message>
        <source>Sin servidor</source>
        <translation>No server</translation>
    </message>
    <message>
        <source>%1 en %2</source>
        <translation>%1 on %2</translation>
    </message>
    <message>
        <source>&amp;Editor</source>
        <translation>&amp;Editor</translation>
    </message>
    <message>
        <source>Pestaña &amp;siguiente</source>
        <translation>&amp;Next tab</translation>
    </message>
    <message>
        <source>Pestaña &amp;anterior</source>
        <translation>&amp;Previous tab</translation>
    </message>
    <message>
        <source>&amp;Cerrar pestaña</source>
        <translation>&amp;Close tab</translation>
    </message>
    <message>
        <source>Cerrar las &amp;demás</source>
        <translation>Close &amp;others</translation>
    </message>
    <message>
        <source>Cerrar &amp;todas</source>
        <translation>Close &amp;all</translation>
    </message>
    <message>
        <source>No se ha hecho el cambio: el proyecto no está desprotegido.</source>
        <translation>The change was not made: the project is not checked out.</translation>
    </message>
    <message>
        <source>%1 (solo lectura)</source>
        <translation>%1 (read-only)</translation>
    </message>
</context>
<context>
    <name>VCArbolCaja</name>
    <message>
        <source>¿Desea eliminar %1 objetos?</source>
        <translation>Do you want to delete %1 objects?</translation>
    </message>
    <message>
        <source>Lo usan: %1</source>
        <translation>Used by: %1</translation>
    </message>
    <message>
        <source>¿Desea eliminar el objeto %1: %2?</source>
        <translation>Do you want to delete the object %1: %2?</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Son demasiados objetos para copiarlos de una vez.</source>
        <translation>These are too many objects to copy at once.</translation>
    </message>
</context>
<context>
    <name>VCArbolProyecto</name>
    <message>
        <source>No se puede usar el identificador %1: ya existe o no es válido.</source>
        <translation>The identifier %1 cannot be used: it is taken or not valid.</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Ordenar</source>
        <translation>Sort</translation>
    </message>
</context>
<context>
    <name>VCListaCajas</name>
    <message>
        <source>con contraseña</source>
        <translation>needs password</translation>
    </message>
    <message>
        <source>sin guardar</source>
        <translation>unsaved</translation>
    </message>
    <message>
        <source>desprotegido</source>
        <translation>checked out</translation>
    </message>
    <message>
        <source>lo tiene %1</source>
        <translation>held by %1</translation>
    </message>
</context>
<context>
    <name>VCSolucionAbierta</name>
    <message>
        <source>%1 tiene desprotegido el proyecto %2, pero su programa no da señales. ¿Quiere desprotegerlo aquí?

Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.</source>
        <translation>%1 has checked out the project %2, but that program gives no sign of life. Do you want to check it out here?

If it is still open, it will not be able to save what it has pending.</translation>
    </message>
    <message>
        <source>El proyecto %1 sigue desprotegido desde otra sesión suya. ¿Quiere seguir con él aquí?

Si ese programa está aún abierto, no podrá guardar lo que tenga pendiente.</source>
        <translation>The project %1 is still checked out by another session of yours. Do you want to go on with it here?

If that program is still open, it will not be able to save what it has pending.</translation>
    </message>
    <message>
        <source>%1 no tiene la solución %2</source>
        <translation>%1 does not have the solution %2</translation>
    </message>
    <message>
        <source>No se han podido leer todos los proyectos de %1</source>
        <translation>Not all projects of %1 could be read</translation>
    </message>
    <message>
        <source>Ya existe la solución %1</source>
        <translation>The solution %1 already exists</translation>
    </message>
    <message>
        <source>No se puede crear la carpeta de la solución %1</source>
        <translation>The folder of the solution %1 cannot be created</translation>
    </message>
    <message>
        <source>El proyecto %1 está protegido.
Contraseña:</source>
        <translation>The project %1 is protected.
Password:</translation>
    </message>
    <message>
        <source>La contraseña no es correcta.</source>
        <translation>The password is not correct.</translation>
    </message>
    <message>
        <source>El servidor no ha permitido desproteger el proyecto %1.</source>
        <translation>The server did not allow the project %1 to be checked out.</translation>
    </message>
    <message>
        <source>%1 tiene desprotegido el proyecto %2.</source>
        <translation>%1 has checked out the project %2.</translation>
    </message>
    <message>
        <source>No se ha podido guardar el proyecto %1. Sus cambios siguen aquí: si se ha perdido la conexión, conecte de nuevo con el servidor y vuelva a guardar.</source>
        <translation>The project %1 could not be saved. Your changes are still here: if the connection was lost, connect to the server again and save once more.</translation>
    </message>
    <message>
        <source>Si ha seguido con él en otra sesión suya, esta ya no puede guardarlo: pase allí sus cambios.</source>
        <translation>If you have gone on with it in another session of yours, this one can no longer save it: take your changes there.</translation>
    </message>
    <message>
        <source>Se perderán los cambios sin guardar del proyecto %1.</source>
        <translation>The unsaved changes of the project %1 will be lost.</translation>
    </message>
    <message>
        <source>No se ha podido leer el proyecto %1</source>
        <translation>The project %1 could not be read</translation>
    </message>
    <message>
        <source>No se ha podido proteger el proyecto %1</source>
        <translation>The project %1 could not be checked in</translation>
    </message>
    <message>
        <source>No tiene permiso para eliminar proyectos de esta solución.</source>
        <translation>You may not delete projects of this solution.</translation>
    </message>
    <message>
        <source>Otro usuario lo tiene desprotegido.</source>
        <translation>Another user has it checked out.</translation>
    </message>
    <message>
        <source>El servidor tiene instancias suyas.</source>
        <translation>The server has instances of it.</translation>
    </message>
    <message>
        <source>No se puede eliminar %1: el proyecto %2 hereda de él.</source>
        <translation>%1 cannot be deleted: project %2 inherits from it.</translation>
    </message>
    <message>
        <source>¿Eliminar el proyecto %1 con todo lo que contiene? No se puede deshacer.</source>
        <translation>Delete project %1 with all that it holds? This cannot be undone.</translation>
    </message>
    <message>
        <source>La solución es compartida: otras pueden heredar de él.</source>
        <translation>The solution is shared: others may inherit from it.</translation>
    </message>
    <message>
        <source>Eliminar proyecto</source>
        <translation>Delete project</translation>
    </message>
    <message>
        <source>No se ha podido eliminar el proyecto %1. %2</source>
        <translation>Project %1 could not be deleted. %2</translation>
    </message>
    <message>
        <source>Hay enlaces del proyecto %1 que no siguen aún a las claves de sus maestros. Lo harán cuando se desproteja.

%2</source>
        <translation>Some links of project %1 do not follow the keys of their masters yet. They will when it is checked out.

%2</translation>
    </message>
    <message>
        <source>Compruebe los scripts que nombran %1, pues no siguen a un cambio de identificador:
%2</source>
        <translation>Check the scripts that name %1, as they do not follow a change of identifier:
%2</translation>
    </message>
    <message>
        <source>Han cambiado identificadores que también nombran otros proyectos sin guardar: %1.

Los clientes no los encontrarán hasta que se guarden todos. ¿Guardarlos también?</source>
        <translation>Identifiers have changed that other unsaved projects name too: %1.

Clients will not find them until all are saved. Save those as well?</translation>
    </message>
    <message>
        <source>Tablas que dejan atrás sus registros: %1.
El servidor los conserva, y volverán a verse cuando una tabla con ese identificador resida en disco. Para llevárselos al renombrarla, guarde antes de cambiar también su nombre.</source>
        <translation>Tables that leave their records behind: %1.
The server keeps them, and they are seen again once a table of that identifier resides on disk. To take them along when renaming it, save before changing its name too.</translation>
    </message>
    <message>
        <source>Campos que pierden sus valores: %1.
Para conservarlos al renombrar un campo, guarde antes de moverlo o de cambiar su tipo o su longitud.</source>
        <translation>Fields that lose their values: %1.
To keep them when renaming a field, save before moving it or changing its type or length.</translation>
    </message>
    <message>
        <source>Tablas que se quedan sin código: %1.
Sus registros se encuentran por el campo y el índice ID. Sin ellos se verán vacíos todos los enlaces a estas tablas.</source>
        <translation>Tables that lose their code: %1.
Their records are found by the field and the index ID. Without them all links to these tables will look empty.</translation>
    </message>
    <message>
        <source>Ítems que ya no existen: %1.
Los registros que los tienen conservan su código, pero se verán vacíos.</source>
        <translation>Items that no longer exist: %1.
Records that have them keep their code, but will look empty.</translation>
    </message>
    <message>
        <source>Guardar el proyecto %1 afecta a los datos que haya en el servidor.</source>
        <translation>Saving the project %1 affects any data on the server.</translation>
    </message>
</context>
<context>
    <name>VCVentanaEntorno</name>
    <message>
        <source>Se&amp;rvidor</source>
        <translation>Se&amp;rver</translation>
    </message>
    <message>
        <source>&amp;Solución</source>
        <translation>&amp;Solution</translation>
    </message>
    <message>
        <source>&amp;Proyecto</source>
        <translation>&amp;Project</translation>
    </message>
    <message>
        <source>&amp;Objeto</source>
        <translation>&amp;Object</translation>
    </message>
    <message>
        <source>&amp;Editar</source>
        <translation>&amp;Edit</translation>
    </message>
    <message>
        <source>&amp;Herramientas</source>
        <translation>&amp;Tools</translation>
    </message>
    <message>
        <source>A&amp;yuda</source>
        <translation>&amp;Help</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>Main</translation>
    </message>
</context>
</TS>
