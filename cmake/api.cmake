# cmake --build --preset dev --target api: renews the script editor's list of completions from the classes themselves.
add_executable(listaapi EXCLUDE_FROM_ALL ${CMAKE_CURRENT_LIST_DIR}/api/listaapi.cpp)
target_link_libraries(listaapi PRIVATE ZeltClientRunGui)
add_custom_target(api COMMAND listaapi -platform offscreen ${CMAKE_SOURCE_DIR}/resources/libZeltGuiMap/js.api VERBATIM)
